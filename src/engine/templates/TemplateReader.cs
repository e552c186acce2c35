/*
 * Turns the XML of one template into a prototype, a tree of SceneObjects with their components.
 * Read parses the text and walks it through ReadObject, ReadChildren and ReadComponent. Attributes
 * of an object go to SetPlace or SetInner, those of a component to SetMember, which converts the
 * text and sets the member by reflection. What needs the whole tree is collected in fields during
 * the walk and done afterwards: references, marks for missing pictures, and the components' own
 * checks. A reader therefore serves one file only.
 */
using System.Numerics;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;

namespace Dragonship.Engine;

/// <summary>
/// Builds the prototype that a template file describes. It never gives up: every fault is reported with its place, and the rest is built.
/// </summary>
sealed class TemplateReader
{
    /// <summary>
    /// What an object element may say about itself; ReadObject hands any other attribute to
    /// SetInner. SetInner searches from index 3, so name, use and repeat have to stay the first
    /// three.
    /// </summary>
    static readonly string[] objectAttributes = ["name", "use", "repeat", "active", "tag", "rect", "pivot", "position", "rotation", "scale"];

    readonly string file;
    readonly ContentFaults faults;
    readonly TemplateReferences references;
    /// <summary>
    /// Every component that an element made or changed, with that element as the place for faults
    /// from CheckContent.
    /// </summary>
    readonly List<(Component Component, XElement Place)> components = [];
    /// <summary>
    /// Components whose picture was not found. They are marked after the walk, so that a colour
    /// attribute read later does not cover the glaring one.
    /// </summary>
    readonly List<Component> withGaps = [];

    TemplateReader(string file, ContentFaults faults)
    {
        (this.file, this.faults) = (file, faults);
        references = new(Report);
    }

    /// <summary>The top element of a file, with the places of all; null and a fault if it is no XML.</summary>
    public static XElement? Parse(string file, string text, ContentFaults faults)
    {
        try
        {
            // Without SetLineInfo the elements would carry no positions for Report to read.
            return XDocument.Parse(text, LoadOptions.SetLineInfo).Root;
        }
        catch (XmlException e)
        {
            var reason = string.IsNullOrWhiteSpace(text) ? "the file is empty" : e.Message.Split(" Line ")[0];
            // An exception without a position gives 0, which is raised to 1, the first line and
            // column.
            faults.Add(file, Math.Max(e.LineNumber, 1), Math.Max(e.LinePosition, 1), reason);
            return null;
        }
    }

    /// <summary>
    /// Null if the text is no XML or its top element is not an object; the reason is then among the
    /// faults.
    /// </summary>
    public static SceneObject? Read(string file, string text, ContentFaults faults)
    {
        if (Parse(file, text, faults) is not { } top) return null;
        var reader = new TemplateReader(file, faults);
        var prototype = reader.ReadObject(top, null, "");
        // The order counts from here: a reference may name an object further down, so it waits for
        // the whole tree, and the checks come last because they look at fields that references
        // fill.
        reader.references.Resolve();
        reader.withGaps.ForEach(Placeholder.Mark);
        foreach (var (component, place) in reader.components)
            if (component is ICheckedContent content) content.CheckContent(text => reader.Report(place, text));
        return prototype;
    }

    void ReadChildren(XElement element, SceneObject target)
    {
        foreach (var child in element.Elements())
        {
            var name = child.Name.LocalName;
            // The first letter decides: an upper-case element is a component of the target, any
            // other a child object.
            if (char.IsAsciiLetterUpper(name[0]))
            {
                ReadComponent(child, target);
                continue;
            }
            var repeat = 1;
            // A failed parse leaves 0 in repeat. So "x", "0" and "-2" are all reported, and the
            // loop below builds no copy.
            if (child.Attribute("repeat") is { } count && (!int.TryParse(count.Value, out repeat) || repeat < 1)) Report(count, $"\"{count.Value}\" is no number of copies");
            // Copies count from 0: the name Slot with repeat="3" gives Slot0, Slot1 and Slot2, and
            // repeat="1" still gives Slot0. ReadObject attaches each copy to the target itself, so
            // its result is not needed here.
            for (var i = 0; i < repeat; i++) ReadObject(child, target, child.Attribute("repeat") == null ? "" : i.ToString());
        }
    }

    /// <summary>
    /// Builds one object with everything below it; parent is null for the top one, and number is
    /// appended to the name. The object's own place comes first, then its components and children,
    /// then changes inside a placed template.
    /// </summary>
    SceneObject? ReadObject(XElement element, SceneObject? parent, string number)
    {
        if (element.Name.LocalName != "object")
        {
            Report(element, $"unknown element \"{element.Name.LocalName}\"{ContentFaults.DidYouMean(element.Name.LocalName, ["object", .. ComponentClasses.Names])}");
            return null;
        }
        var used = element.Attribute("use");
        var target = used == null ? new SceneObject("", isLive: false) : Place(used);
        // A name written here wins over the one a used template brings. With neither, the first
        // element inside gives it, so an object that starts with an Image is called Image, and an
        // empty one "object".
        if ((string?)element.Attribute("name") is { Length: > 0 } name) target.Name = name;
        else if (target.Name == "") target.Name = element.Elements().FirstOrDefault()?.Name.LocalName ?? "object";
        target.Name += number;
        references.Add(target);
        if (parent != null)
        {
            target.SetParent(parent, keepWorldPlace: false);
            // Under a parent with a rectangle, a new object fills it unless told otherwise. This
            // comes before the attributes, so that a rect attribute has the last word. A placed
            // template without a rectangle stays as it is.
            if (parent.Rect != null && target.Rect == null && used == null) RectText.Apply("stretch", target.AddRect());
        }

        // Attributes apply in the order in which they are written. A rect sets the pivot too, so a
        // pivot written before it is overwritten.
        foreach (var attribute in element.Attributes())
            if (Array.IndexOf(objectAttributes, attribute.Name.LocalName) >= 0) SetPlace(target, attribute.Name.LocalName, attribute);
        ReadChildren(element, target);
        // Has to follow ReadChildren, which adds the Image and its picture. "top 0 -20" has no
        // size and takes the picture's; "top 0 -20 100" names a width and is left alone.
        if ((string?)element.Attribute("rect") is { } rect && RectText.HasNoSize(rect)) target.GetComponent<Image>()?.SetNativeSize();
        // Comes last, so that it also reaches objects and components that the elements inside have
        // just added.
        foreach (var attribute in element.Attributes())
            if (Array.IndexOf(objectAttributes, attribute.Name.LocalName) < 0) SetInner(target, attribute, used != null);
        return target;
    }

    /// <summary>A copy of another template, to be changed and built into this one.</summary>
    SceneObject Place(XAttribute use)
    {
        // The test for a template in the middle of being read stands before Load, so that one
        // which contains itself is reported instead of loaded again.
        if (!Templates.Exists(use.Value)) Report(use, $"no template \"{use.Value}\"{ContentFaults.DidYouMean(use.Value, Templates.Paths)}");
        else if (Templates.IsBeingRead(use.Value)) Report(use, $"\"{use.Value}\" contains itself");
        else if (Templates.Load(use.Value, faults) is { } other) return Copying.CopyTemplate(other);
        // Every failure ends here, also a Load that answers null. The caller gets an object in any
        // case and can go on with its attributes and children.
        return Placeholder.Make(use.Value);
    }

    void ReadComponent(XElement element, SceneObject target)
    {
        var name = element.Name.LocalName;
        if (ComponentClasses.Find(name) is not { IsAbstract: false } type)
        {
            Report(element, $"unknown component \"{name}\"{ContentFaults.DidYouMean(name, ComponentClasses.Names)}");
            return;
        }
        // The second of a class is another one; of those that a used template brings, each changes its own.
        var component = target.Components.Where(c => c.GetType() == type).ElementAtOrDefault(element.ElementsBeforeSelf(name).Count());
        // Nothing of exactly this class stands at that position yet. If a used template brings one
        // Image, the first Image element changes it and the second gets here.
        if (component == null)
        {
            // The class needs a constructor without parameters, though not a public one.
            component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
            target.AddComponent(component);
        }
        components.Add((component, element));
        foreach (var attribute in element.Attributes()) SetMember(component, attribute.Name.LocalName, attribute);
        foreach (var child in element.Elements()) Report(child, $"nothing can stand inside {name}: put the object beside it");
    }

    /// <summary>
    /// Most cases read their value in the guard: Value reports a bad text and answers false, so the
    /// object keeps what it had. The attributes use and repeat match no case, as they are dealt
    /// with elsewhere.
    /// </summary>
    void SetPlace(SceneObject target, string what, XAttribute attribute)
    {
        var text = attribute.Value;
        switch (what)
        {
            // Only reports; ReadObject has already set the name.
            case "name" when text.AsSpan().ContainsAny("/#,*."):
                Report(attribute, $"the name \"{text}\" has a letter that paths need for themselves");
                break;
            case "active" when Value(out bool active): target.SetActive(active); break;
            case "tag": target.Tag = text; break;
            case "rect":
                if (RectText.Apply(text, target.AddRect()) is { } fault) Report(attribute, fault);
                break;
            case "pivot" when Value(out Vector2 pivot): target.AddRect().MovePivot(pivot); break;
            case "position" when Value(out Vector3 place): target.LocalPosition = place; break;
            case "rotation" when Value(out float degrees): target.LocalRotation = degrees; break;
            // Has to stand before the plain scale, which would report "2 1" as no number. "2 1"
            // scales each axis by its own factor, "2" both alike.
            case "scale" when text.Contains(' '):
                if (Value(out Vector2 scale)) target.LocalScale = scale;
                break;
            case "scale" when Value(out float factor): target.LocalScale = new(factor); break;
        }

        bool Value<T>(out T value)
        {
            var reads = ContentValues.TryRead(typeof(T), text, out var read);
            value = reads ? (T)read! : default!;
            if (!reads) Report(attribute, $"{what}=\"{text}\" is no {ContentValues.NameOf(typeof(T))}");
            return reads;
        }
    }

    /// <summary>Changes something inside a placed template: <c>Panel.Label.text="…"</c>; without dots on its top object.</summary>
    void SetInner(SceneObject target, XAttribute attribute, bool isPlaced)
    {
        // "Panel.Label.text" becomes Panel, Label and text: all but the last are objects, each
        // searched from the one before, and the last is what to set there.
        var steps = attribute.Name.LocalName.Split('.');
        if (!isPlaced)
        {
            Report(attribute, $"unknown attribute \"{attribute.Name.LocalName}\"{ContentFaults.DidYouMean(attribute.Name.LocalName, objectAttributes)}");
            return;
        }
        foreach (var step in steps[..^1])
        {
            if (target.FindDeep(step) is { } inner)
            {
                target = inner;
                continue;
            }
            Report(attribute, $"no object \"{step}\" in {target.Name}{ContentFaults.DidYouMean(step, TemplateReferences.NamesBelow(target))}");
            return;
        }
        // Without a dot, ReadObject has already handled these. The search from index 3 lets
        // Label.tag change the object, while Label.name is looked for among the fields of its
        // components.
        if (steps.Length > 1 && Array.IndexOf(objectAttributes, steps[^1], 3) > 0)
        {
            SetPlace(target, steps[^1], attribute);
            return;
        }
        // The first component that has the field gets the value, and later ones with a field of
        // the same name stay unchanged. For "enabled" that is simply the first component.
        foreach (var component in target.Components)
        {
            if (steps[^1] != "enabled" && Copying.ContentOf(component.GetType()).Find(steps[^1]) == null) continue;
            SetMember(component, steps[^1], attribute);
            return;
        }
        var known = target.Components.SelectMany(c => Copying.ContentOf(c.GetType()).Names);
        Report(attribute, $"{target.Name} has no field \"{steps[^1]}\"{ContentFaults.DidYouMean(steps[^1], known)}");
    }

    void SetMember(Component component, string name, XAttribute attribute)
    {
        if (name == "enabled")
        {
            component.Enabled = attribute.Value != "false";
            return;
        }
        var content = Copying.ContentOf(component.GetType());
        if (content.Find(name) is not { } member)
        {
            Report(attribute, $"{component.GetType().Name} has no field \"{name}\"{ContentFaults.DidYouMean(name, content.Names)}");
            return;
        }
        // An empty text clears a picture or a reference. A text with # waits for Resolve, as its
        // object may not be read yet. Everything else is converted at once; if that gives null,
        // the member keeps its value, and a missing picture is noted as a gap.
        var type = member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;
        if (attribute.Value == "" && (type == typeof(Sprite) || TemplateReferences.IsReference(type)))
            Set(component, member, null, attribute); // takes away what the used template has there
        else if (TemplateReferences.IsReference(type) && attribute.Value.StartsWith('#'))
            references.Add(component, type, attribute.Value, attribute, value => Set(component, member, value, attribute));
        else if (Convert(component, type, member, attribute) is { } value)
            Set(component, member, value, attribute);
        else if (type == typeof(Sprite))
            withGaps.Add(component);
    }

    void Set(Component component, MemberInfo member, object? value, XAttribute attribute)
    {
        // Reflection wraps what a property setter throws in a TargetInvocationException. The
        // setter's own message becomes a fault, and the reading goes on.
        try
        {
            if (member is PropertyInfo property)
            {
                property.SetValue(component, value);
                return;
            }
            ((FieldInfo)member).SetValue(component, value);
            // Only fields get here, as properties have returned above; a missing list counts as
            // empty.
            component.TemplateFields = [.. component.TemplateFields ?? [], member.Name];
        }
        catch (TargetInvocationException e)
        {
            Report(attribute, $"{component.GetType().Name} refuses {member.Name}=\"{attribute.Value}\": {e.InnerException!.Message}");
        }
    }

    object? Convert(Component owner, Type type, MemberInfo member, XAttribute attribute)
    {
        var text = attribute.Value;
        // A plain event delivers no value, hence the null; for the generic kind below, its type
        // argument lets CallText prefer operations that take such a value.
        if (type == typeof(BoundCalls)) return new BoundCalls(CallText.Read(text, null, fault => Report(attribute, fault)));
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(BoundCalls<>))
            return Activator.CreateInstance(type, CallText.Read(text, type.GenericTypeArguments[0], fault => Report(attribute, fault)));

        if (ContentLists.ItemType(type) is { } item)
        {
            var items = new List<object>();
            // An item that cannot be read is left out, and the list is made from the rest: "1, x,
            // 3" for an int[] gives 1 and 3 and one fault. No item can contain a comma.
            foreach (var part in text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
                if (ConvertOne(owner, item, part, member, attribute) is { } value) items.Add(value);
            return ContentLists.Make(type, item, items);
        }
        return ConvertOne(owner, type, text, member, attribute);
    }

    object? ConvertOne(Component owner, Type type, string text, MemberInfo member, XAttribute attribute)
    {
        if (TemplateReferences.IsReference(type)) return LoadTemplate(type, text, attribute);
        if (type.IsDefined(typeof(ContentRowAttribute))) return ConvertRow(owner, type, text, attribute);
        // A missing file is reported, but the path is still read and set.
        if (member.GetCustomAttribute<AssetPathAttribute>() is { } path && text != "" && path.FindFault(text) is { } missing) Report(attribute, missing);
        if (ContentValues.TryRead(type, text, out var value)) return value;
        Report(attribute, ContentValues.FaultOf(type, text));
        return null;
    }

    /// <summary>
    /// Fills the public fields with the words in the order that GetFields gives. One word that
    /// cannot be read drops the whole row.
    /// </summary>
    object? ConvertRow(Component owner, Type type, string text, XAttribute attribute)
    {
        var fields = type.GetFields(BindingFlags.Public | BindingFlags.Instance);
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length != fields.Length)
        {
            Report(attribute, $"\"{text}\" needs one word for each of {string.Join(", ", fields.Select(field => field.Name))}");
            return null;
        }
        var row = Activator.CreateInstance(type)!;
        foreach (var (field, word) in fields.Zip(words))
        {
            // The row is returned before such a reference is found. As ContentRow marks only
            // classes, the later SetValue still reaches the same object that the list or member
            // holds.
            if (TemplateReferences.IsReference(field.FieldType) && word.StartsWith('#')) references.Add(owner, field.FieldType, word, attribute, found => field.SetValue(row, found));
            else if (ConvertOne(owner, field.FieldType, word, field, attribute) is { } value) field.SetValue(row, value);
            else return null;
        }
        return row;
    }

    /// <summary>A field that holds an object to copy names the file of its template.</summary>
    object? LoadTemplate(Type type, string path, XAttribute attribute)
    {
        // Unlike Place, a failure here makes no placeholder: null leaves the member as it was, or
        // drops the item or row it belongs to.
        if (!Templates.Exists(path))
            Report(attribute, $"no template \"{path}\"{ContentFaults.DidYouMean(path, Templates.Paths)}; objects of this file are written #Name");
        else if (Templates.IsBeingRead(path))
            Report(attribute, $"\"{path}\" contains itself");
        else if (Templates.Load(path, faults) is { } other)
            return TemplateReferences.Pick(other, type) ?? Fault($"\"{path}\" has no {type.Name} on its top object");
        return null;

        // Answers null, so that the report can stand behind the ?? above.
        object? Fault(string text)
        {
            Report(attribute, text);
            return null;
        }
    }

    void Report(XObject place, string text)
    {
        var line = (IXmlLineInfo)place;
        faults.Add(file, line.LineNumber, line.LinePosition, text);
    }
}
