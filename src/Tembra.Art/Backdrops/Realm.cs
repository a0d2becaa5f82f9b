using Tembra.Art.Characters;

namespace Tembra.Art.Backdrops;

/// <summary>One of the six worlds, with the friend who lives there and its tune.</summary>
public sealed record Realm(Character Host, Func<AudioClip> Tune)
{
    public static readonly Realm TreeHouse = new(Character.Zuvo, () => Sound.Music.TreeHouse);
    public static readonly Realm Beach = new(Character.Sovi, () => Sound.Music.Beach);
    public static readonly Realm Farm = new(Character.Borro, () => Sound.Music.Farm);
    public static readonly Realm City = new(Character.Tazlo, () => Sound.Music.City);
    public static readonly Realm MagicalForest = new(Character.Qaro, () => Sound.Music.MagicalForest);
    public static readonly Realm LunarWorkshop = new(Character.DrPlimbo, () => Sound.Music.LunarWorkshop);

    /// <summary>Read when it is first asked for.</summary>
    public AudioClip Music => Tune();
}
