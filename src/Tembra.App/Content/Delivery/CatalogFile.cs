namespace Tembra.App.Content.Delivery;

/// <summary>The content catalogue as the server sends it.</summary>
public sealed class CatalogFile
{
    public string id = "";
    public List<BundleInfo> bundles = [];
    public List<ContentLocation> locations = [];
}

/// <summary>A set of files that is downloaded as one.</summary>
public sealed class BundleInfo
{
    public string name = "";

    /// <summary>Changes whenever one of the files does.</summary>
    public string version = "";

    public long size;

    /// <summary>Many keys need it, so it stays when one of them is cleared from the cache.</summary>
    public bool shared;
}

/// <summary>Something that can be asked for by key: a scene, a picture or a shared set of files.</summary>
public sealed class ContentLocation
{
    public string key = "";
    public string label = "";

    /// <summary>The names of the bundles that it needs.</summary>
    public List<string> bundles = [];

    /// <summary>For a single asset, its path inside those bundles.</summary>
    public string file = "";
}
