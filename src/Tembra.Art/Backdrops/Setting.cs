using System.Runtime.CompilerServices;
using Tembra.Art.Backdrops.Places;
using Tembra.Art.Characters;
using Tembra.Art.Furnishings;
using Tembra.Art.Things;

namespace Tembra.Art.Backdrops;

/// <summary>Where a game is played. Its ground begins at y = -1, and its middle is left calm for the play.</summary>
public sealed class Setting : Backdrop
{
    /// <summary>How far inside the ground's far edge the legs of what is high up stand.</summary>
    private const float FromGroundEdge = 0.5f;

    /// <summary>How far under its upper edge things stand on a shelf, in pixels.</summary>
    private const float ShelfEdge = 5;

    private static readonly List<Setting> Known = [];

    public static readonly Setting TreeHouse = new(Realm.TreeHouse, TreeHousePlaces.Deck);
    public static readonly Setting Playroom = new(Realm.TreeHouse, TreeHousePlaces.Playroom);
    public static readonly Setting Meadow = new(Realm.TreeHouse, TreeHousePlaces.Meadow);
    public static readonly Setting Campsite = new(Realm.TreeHouse, TreeHousePlaces.Campsite);
    public static readonly Setting Kitchen = new(Realm.TreeHouse, Rooms.Kitchen);

    public static readonly Setting Beach = new(Realm.Beach, BeachPlaces.Beach);
    public static readonly Setting Harbour = new(Realm.Beach, BeachPlaces.Harbour);
    public static readonly Setting Lagoon = new(Realm.Beach, BeachPlaces.Lagoon);
    public static readonly Setting UnderWater = new(Realm.Beach, WildPlaces.SeaBed);
    public static readonly Setting Ice = new(Realm.Beach, WildPlaces.Ice);
    public static readonly Setting Coast = new(Realm.Beach, Distances.Coast);

    public static readonly Setting Farm = new(Realm.Farm, FarmPlaces.Farmyard);
    public static readonly Setting Orchard = new(Realm.Farm, FarmPlaces.Orchard);
    public static readonly Setting Field = new(Realm.Farm, FarmPlaces.Field);
    public static readonly Setting Barn = new(Realm.Farm, FarmPlaces.Barn);
    public static readonly Setting Pond = new(Realm.Farm, WildPlaces.Pond);

    /// <summary>Its ground begins at y = 1, which leaves room for a herd.</summary>
    public static readonly Setting Savanna = new(Realm.Farm, WildPlaces.Savanna);

    public static readonly Setting City = new(Realm.City, CityPlaces.Street);
    public static readonly Setting Park = new(Realm.City, CityPlaces.Park);
    public static readonly Setting Market = new(Realm.City, CityPlaces.Market);
    public static readonly Setting Classroom = new(Realm.City, Rooms.Classroom);
    public static readonly Setting Hills = new(Realm.City, Distances.Hills);

    /// <summary>The cast stands on the near pavement, in front of the road.</summary>
    public static readonly Setting Avenue = new(Realm.City, CityPlaces.Avenue);

    public static readonly Setting MagicalForest = new(Realm.MagicalForest, ForestPlaces.Forest);
    public static readonly Setting MushroomGlade = new(Realm.MagicalForest, ForestPlaces.Glade);
    public static readonly Setting Waterfall = new(Realm.MagicalForest, ForestPlaces.Waterfall);
    public static readonly Setting Cave = new(Realm.MagicalForest, WildPlaces.Cave);

    public static readonly Setting LunarWorkshop = new(Realm.LunarWorkshop, MoonPlaces.Workshop);
    public static readonly Setting Moon = new(Realm.LunarWorkshop, MoonPlaces.Surface);
    public static readonly Setting SpaceStation = new(Realm.LunarWorkshop, MoonPlaces.Station);
    public static readonly Setting NightSky = new(Realm.LunarWorkshop, WildPlaces.Night);

    private Setting(Realm world, Place place, [CallerMemberName] string name = "")
        : this(name, world, place) => Known.Add(this);

    private Setting(string name, Realm world, Place place)
        : base(name, place) => World = world;

    public static IReadOnlyList<Setting> All => Known;

    public Realm World { get; }

    public bool IsUnderWater => Name == nameof(UnderWater);

    public Character Host => World.Host;

    public AudioClip Music => World.Music;

    /// <summary>What things stand, lie and are gathered on here.</summary>
    public Furniture Furniture => Furniture.Of(this);

    /// <summary>The same setting without its landmarks, for a scene that brings large scenery of its own.</summary>
    public Setting Cleared => field ??= Keeping(_ => false, _ => true);

    /// <summary>The same setting without the landmarks of these names.</summary>
    public Setting Without(params string[] landmarks) =>
        landmarks.Except(Place.Landmarks.Select(landmark => landmark.Name)).FirstOrDefault() is { } unknown
            ? throw new ArgumentException(
                $"{Name} has no {unknown}, but {string.Join(", ", Place.Landmarks.Select(landmark => landmark.Name))}."
            )
            : Keeping(landmark => !landmarks.Contains(landmark.Name), _ => true);

    /// <summary>The same setting without anything that a child could take for one of these pictures.</summary>
    public Setting WithoutLookalikes(IEnumerable<Sprite> pictures)
    {
        var files = pictures.SelectMany(picture => picture.ListAssets()).ToHashSet();
        bool IsPlain(IEnumerable<Thing> shows) => !shows.Any(thing => files.Overlaps(thing.Sprite.ListAssets()));
        return Keeping(landmark => IsPlain(landmark.Shows), ornament => IsPlain(ornament.Shows));
    }

    /// <summary>
    /// A shelf whose pivot is where things stand on it, for that height on the stage. It hangs if there is wall enough
    /// behind it, and otherwise stands on legs that reach the ground.
    /// </summary>
    /// <param name="legs">
    /// How far from its middle its two legs are, in pixels, if the usual ones would be in the way.
    /// </param>
    public Sprite Shelf(int width, float top, int? legs = null)
    {
        var hangs = HangsShelf(top);
        var height = hangs ? Furniture.ShelfHeight : Math.Max(Furniture.ShelfHeight, DownToGround(top));
        return Furniture.Shelf(width, hangs, height, legs).WithPivot(0.5f, 1 - ShelfEdge / height);
    }

    /// <summary>Whether there is wall enough for a shelf at that height.</summary>
    public bool HangsShelf(float top) =>
        Place.Hangs(top - (Furniture.ShelfHeight - 2 * ShelfEdge) / Screen.PixelsPerUnit);

    /// <summary>
    /// How far down the ground is from something in front of the distance or a wall, in stage pixels.
    /// </summary>
    public int DownToGround(float height) => (int)((height - Place.FarEdge(0) + FromGroundEdge) * Screen.PixelsPerUnit);

    private Setting Keeping(Func<Landmark, bool> landmark, Func<Ornament, bool> ornament)
    {
        var kept = Place.Keeping(landmark, ornament);
        var isWhole = kept.Landmarks.Count == Place.Landmarks.Count && kept.Ornaments.Count == Place.Ornaments.Count;
        return isWhole ? this : new Setting(Name, World, kept);
    }
}
