/*
 * Lets XmlSerializer handle a dictionary by writing and reading the entries by hand. The
 * serializer supplies the surrounding element; WriteXml fills it, and ReadXml must consume it
 * whole, including its end tag, in the same order of key and value.
 */
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace Dragonship.Framework;

/// <summary>A map that can be written as XML: an "item" with a "key" and a "value" for each entry.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>, IXmlSerializable where TKey : notnull
{
    public SerializableDictionary() { }
    public SerializableDictionary(IEqualityComparer<TKey>? comparer) : base(comparer) { }
    public SerializableDictionary(int capacity, IEqualityComparer<TKey>? comparer = null) : base(capacity, comparer) { }
    public SerializableDictionary(IDictionary<TKey, TValue> other) : base(other) { }

    public XmlSchema? GetSchema() => null;

    public void WriteXml(XmlWriter writer)
    {
        foreach (var (key, value) in this)
        {
            writer.WriteStartElement("item");
            writer.WriteStartElement("key");
            new XmlSerializer(typeof(TKey)).Serialize(writer, key);
            writer.WriteEndElement();
            writer.WriteStartElement("value");
            new XmlSerializer(typeof(TValue)).Serialize(writer, value);
            writer.WriteEndElement();
            writer.WriteEndElement();
        }
    }

    public void ReadXml(XmlReader reader)
    {
        // Must be asked before Read moves on: an element like <map/> has no end tag, so the loop
        // below would run into whatever follows it.
        var isEmpty = reader.IsEmptyElement;
        reader.Read();
        if (isEmpty) return;
        // MoveToContent skips whitespace and comments, so indented XML reads the same.
        while (reader.MoveToContent() != XmlNodeType.EndElement)
        {
            reader.ReadStartElement("item");
            reader.ReadStartElement("key");
            var key = (TKey)new XmlSerializer(typeof(TKey)).Deserialize(reader)!;
            reader.ReadEndElement();
            reader.ReadStartElement("value");
            // Add throws on a repeated key, which ends the reading.
            Add(key, (TValue)new XmlSerializer(typeof(TValue)).Deserialize(reader)!);
            reader.ReadEndElement();
            // The first end tag closes "value", this one "item".
            reader.ReadEndElement();
        }
        reader.ReadEndElement();
    }
}
