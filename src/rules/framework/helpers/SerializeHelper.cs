/*
 * Passes objects through SaveJson or XmlSerializer and moves the text to or from files. Most
 * public methods run their work inside Try, which turns expected exceptions into a log entry and
 * false; SerializerObject and DeSerializerObject skip it. Results come out through captured
 * variables, which keep their starting value when the work fails.
 */
using System.Text;
using System.Text.Json;
using System.Xml;
using System.Xml.Serialization;

namespace Dragonship.Framework;

/// <summary>Objects as JSON or XML, in files and texts. What fails is logged and delivers nothing.</summary>
public static class SerializeHelper
{
    /// <summary>
    /// The text is made in full before the file is opened, so an object that can't be converted
    /// leaves an existing file untouched.
    /// </summary>
    public static bool JsonSerilize<T>(string path, T obj) =>
        Try("此类无法转换成json " + typeof(T).Name, () => File.WriteAllText(path, SaveJson.Write(obj)));

    public static T? JsonDeSerilize<T>(string path) where T : class
    {
        T? value = null;
        Try("json解析失败，" + path, () => value = SaveJson.Read<T>(File.ReadAllText(path)));
        return value;
    }

    public static bool XmlSerialize<T>(string path, T obj) =>
        Try("此类无法转换成xml " + typeof(T).Name, () => File.WriteAllText(path, ToXml(obj)));

    public static T? XmlDeserialize<T>(string path) where T : class
    {
        T? value = null;
        // A missing file is only a warning; one that exists but can't be read or parsed is logged
        // as an error by Try.
        if (File.Exists(path)) Try("此xml无法转成对象: " + path, () => value = DeSerializerObject<T>(path));
        else Log.Warning("Xml文件不存在:" + path);
        return value;
    }

    public static string SerializeToXmlString<T>(T obj)
    {
        // Stays empty on failure, so callers get "" and not null.
        var text = "";
        Try("此类无法转换成xml " + typeof(T).Name, () => text = ToXml(obj));
        return text;
    }

    public static T? XmlDeserializeFromXmlString<T>(string xmlString) where T : class
    {
        T? value = null;
        Try("此xmlString无法转成对象:", () => value = FromXml<T>(xmlString));
        return value;
    }

    /// <summary>Writes XML and, unlike the others, leaves a failure to the caller.</summary>
    public static void SerializerObject<T>(string filePath, T mapData) => File.WriteAllText(filePath, ToXml(mapData));

    /// <summary>Reads XML and leaves a failure to the caller.</summary>
    public static T? DeSerializerObject<T>(string filePath) => FromXml<T>(File.ReadAllText(filePath));

    static T? FromXml<T>(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text));
        return (T?)new XmlSerializer(typeof(T)).Deserialize(reader);
    }

    static string ToXml<T>(T obj)
    {
        using var text = new Utf8Writer();
        new XmlSerializer(typeof(T)).Serialize(text, obj);
        return text.ToString();
    }

    /// <summary>
    /// XmlSerializer wraps its troubles, malformed XML included, in InvalidOperationException,
    /// which is why XmlException is not listed. Other exception types still reach the caller.
    /// </summary>
    static bool Try(string trouble, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or NotSupportedException or InvalidOperationException)
        {
            Log.Error(trouble, e);
            return false;
        }
    }

    // The head of an XML text names the encoding of its writer.
    sealed class Utf8Writer : StringWriter
    {
        /// <summary>
        /// A plain StringWriter reports UTF-16, which would contradict the UTF-8 bytes
        /// File.WriteAllText produces.
        /// </summary>
        public override Encoding Encoding => Encoding.UTF8;
    }
}
