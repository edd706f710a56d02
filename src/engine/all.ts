// All controls that layouts may name, in the order in which they need each other.
import "./ui/Box";
import "./ui/Image";
import "./text/Text";
import "./text/Label";
import "./ui/Button";
import "./ui/CheckBox";
import "./ui/Clip";
import "./text/FontClip";
import "./text/TextInput";
import "./html/HTMLDivElement";
import "./ui/HBox";
import "./ui/VBox";
import "./ui/Panel";
import "./ui/List";
import "./ui/Tab";
import "./ui/Slider";
