using Tembra.Art.Characters;

namespace Tembra.Art.Backdrops;

/// <summary>One of the six worlds, with the friend who lives there and its tune.</summary>
public sealed record Realm(string Name, Character Host, Func<AudioClip> Tune)
{
    public static readonly Realm TreeHouse = new("Tree house", Character.Zuvo, () => Sound.Music.TreeHouse);
    public static readonly Realm Beach = new("Beach", Character.Sovi, () => Sound.Music.Beach);
    public static readonly Realm Farm = new("Farm", Character.Borro, () => Sound.Music.Farm);
    public static readonly Realm City = new("City", Character.Tazlo, () => Sound.Music.City);
    public static readonly Realm MagicalForest = new("Magical forest", Character.Qaro, () => Sound.Music.MagicalForest);
    public static readonly Realm LunarWorkshop = new(
        "Lunar workshop",
        Character.DrPlimbo,
        () => Sound.Music.LunarWorkshop
    );

    /// <summary>Read when it is first asked for.</summary>
    public AudioClip Music => Tune();
}
