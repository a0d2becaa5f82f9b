namespace Tembra.Games.Kit;

/// <summary>Puts pictures, props and buttons on a stage. Sizes and places are in units.</summary>
public static class Scenery
{
    public const float SmallestTarget = 1.3f;

    /// <summary>
    /// The tag of something that only doubles another target, which the keyboard therefore passes by.
    /// </summary>
    public const string PointerOnly = "PointerOnly";

    internal const string Decorations = "Decorations";

    /// <summary>
    /// A picture with its middle at a point. It belongs to the play unless given a parent, such as a round's group.
    /// </summary>
    public static SceneObject Prop(
        this Stage stage,
        Sprite picture,
        Vector2 at,
        float? size = null,
        SceneObject? parent = null,
        int order = 0
    )
    {
        var prop = new SceneObject(picture.Name, parent ?? stage.Play) { Position = at };
        prop.Add(
            new SpriteRenderer { Sprite = size is { } side ? picture.Fitted(side, side) : picture, Order = order }
        );
        return prop;
    }

    /// <summary>
    /// Names pictures that come up only in the course of the game, so that its bundle holds them from the start.
    /// </summary>
    public static void WillShow(this Stage stage, params IEnumerable<Sprite> pictures)
    {
        var later = new SceneObject("Pictures to come", stage.Play).Hidden();
        foreach (var picture in pictures)
            stage.Prop(picture, Vector2.Zero, parent: later);
    }

    /// <summary>A shelf of this place, on whose top things stand at a point.</summary>
    public static SceneObject Shelf(this Stage stage, int width, Vector2 at, SceneObject? parent = null, int order = 0)
    {
        var setting = stage.Scene.Setting;
        var shelf = stage.Prop(setting.Shelf(width, at.Y), at, parent: parent, order: order);
        if (!setting.HangsShelf(at.Y))
            shelf.Add(new StandingShelf { Setting = setting, Width = width });
        return shelf.OnlyHolds(stage);
    }

    /// <summary>A board of this place with its middle at a point, and whatever holds it up.</summary>
    public static SceneObject Board(
        this Stage stage,
        int width,
        int height,
        Vector2 at,
        SceneObject? parent = null,
        int order = 0,
        SceneObject? on = null
    ) => stage.Prop(stage.Furniture.Board(width, height), at, parent: parent, order: order).HeldUp(stage, on);

    /// <summary>A small board on a post, for somebody or something to stand on with its feet at a point.</summary>
    public static SceneObject Perch(this Stage stage, Vector2 feet, SceneObject? parent = null) =>
        stage
            .Prop(stage.Furniture.Table(130, 22).WithPivot(0.5f, 0.75f), feet, parent: parent, order: -7)
            .HeldUp(stage);

    /// <summary>Puts an object's picture on posts, unless there is a wall behind it on which it can hang.</summary>
    /// <param name="on">A board further down that carries it, so that it needs no feet of its own.</param>
    public static SceneObject HeldUp(this SceneObject thing, Stage stage, SceneObject? on = null)
    {
        thing.Add(
            new BoardPosts
            {
                Setting = stage.Scene.Setting,
                Base = on,
                SortingLayer = SortingLayer.Background,
            }
        );
        return thing;
    }

    /// <summary>A line across the stage, for things to hang from.</summary>
    public static SceneObject Line(this Stage stage, float level) =>
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, level), order: -13);

    /// <summary>For what nobody would miss once nothing is on it: the ending clears it away.</summary>
    public static SceneObject OnlyHolds(this SceneObject support, Stage stage)
    {
        stage.Supports.Add(support);
        return support;
    }

    /// <summary>For what covers an answer, or is its shade: when it fades, nothing else may hide that.</summary>
    public static SceneObject Veils(this SceneObject cover, Stage stage)
    {
        stage.Veils.Add(cover);
        return cover;
    }

    /// <summary>Pegs an object's picture to a line at its upper edge.</summary>
    public static SceneObject Pegged(this SceneObject thing)
    {
        thing.Add(new BoardPegs { Order = 2 });
        return thing;
    }

    /// <summary>Has a thing, with all that it carries, pass behind the posts of boards.</summary>
    public static SceneObject BehindPosts(this SceneObject thing)
    {
        foreach (var renderer in thing.GetAllInChildren<SpriteRenderer>(includeInactive: true))
            (renderer.SortingLayer, renderer.Order) = (SortingLayer.Background, renderer.Order - 20);
        return thing;
    }

    /// <summary>A picture that stands on its shadow, with its feet at a point.</summary>
    public static SceneObject Standing(
        this Stage stage,
        Sprite picture,
        Vector2 feet,
        float size,
        SceneObject? parent = null,
        int order = 0
    ) => stage.Prop(picture.OnItsFeet(), feet, size, parent, order).OnShadow(order - 1);

    /// <summary>Gives a thing a shadow to stand on, which goes while it is carried.</summary>
    public static SceneObject OnShadow(this SceneObject thing, int order = -1)
    {
        thing.Add(new GroundShadow { Thing = thing, Order = order });
        return thing;
    }

    /// <summary>Something that belongs to the place rather than the play: it stays through intro and ending.</summary>
    public static SceneObject Decoration(this Stage stage, Sprite picture, Vector2 feet, float size) =>
        stage.Standing(
            picture,
            feet,
            size,
            stage.Backdrop.Child(Decorations) ?? new SceneObject(Decorations, stage.Backdrop),
            order: -20
        );

    /// <summary>Gives a thing a sound of its own, which is as loud as a part of the game volume.</summary>
    public static AudioSource Sounding(this SceneObject thing, AudioClip clip, float level = 1, bool loops = false)
    {
        var source = thing.Add(new AudioSource { Clip = clip, Loop = loops });
        thing.Add(new PlaySfxAudio { Level = level });
        return source;
    }

    /// <summary>Gives an object a resting motion, and clips that triggers of their names play.</summary>
    public static SceneObject Animated(this SceneObject thing, AnimationClip? resting, params AnimationClip[] triggered)
    {
        // Neighbours that move in step look mechanical.
        var speed = 0.85f + 0.3f * (Math.Abs(thing.Position.X * 0.37f + thing.Position.Y * 0.61f) % 1);
        thing.Add(
            new Animator
            {
                States = new AnimationSet(resting).With(triggered),
                Speed = triggered.Length > 0 ? 1 : speed,
            }
        );
        return thing;
    }

    /// <summary>A picture's box, or one about its middle that is large enough for a child's finger.</summary>
    internal static Bounds TouchArea(Bounds picture) =>
        Bounds.Around(picture.Center, Vector2.Max(picture.Size, new Vector2(SmallestTarget)));

    /// <summary>Gives an object a collider over its picture, large enough for a child's finger.</summary>
    public static SceneObject Touchable(this SceneObject thing)
    {
        var picture = thing.Picture();
        if (thing.Get<Collider>() is null)
            thing.Add(
                BoxCollider.Over(
                    TouchArea(
                        thing.Get<GroundShadow>() is not null && picture.Sprite is { } standing
                            ? standing.AboveFeet
                            : picture.LocalBounds
                    )
                )
            );
        return thing;
    }

    /// <summary>
    /// Gives a prop all that an option needs to be tapped or dragged, ready for <see cref="StagedRound.Offer"/>.
    /// </summary>
    public static SceneObject AsOption(this SceneObject thing, InteractionManager? input = null)
    {
        thing.Touchable().Add(new SortingGroup { Order = 10 });
        thing.Add(new TransformAnimation());
        thing.Add(input ?? new InteractionManager());
        return thing;
    }

    /// <summary>What is shown above a thing belongs to it, so a touch or a drop there counts for it.</summary>
    /// <param name="heights">How many times its own height it reaches, from its foot.</param>
    public static SceneObject ReachingUp(this SceneObject thing, float heights)
    {
        var box = thing.Require<BoxCollider>();
        box.Offset += new Vector2(0, (heights - 1) / 2 * box.Size.Y);
        box.Size *= new Vector2(1, heights);
        return thing;
    }

    /// <summary>Makes a prop do something when tapped, by pointer or by keyboard.</summary>
    public static Tappable OnTap(this SceneObject thing, Action tapped, Func<bool>? when = null) =>
        thing.Touchable().Add(new Tappable { Tapped = tapped, When = when });

    /// <summary>A place to drop options on: the dashed slot, or any picture.</summary>
    public static SceneObject DropZone(
        this Stage stage,
        Vector2 at,
        Sprite? picture = null,
        float size = 2.6f,
        SceneObject? parent = null
    )
    {
        var zone = stage.Prop(picture ?? stage.Furniture.Slot(), at, size, parent, order: -5).Touchable();
        zone.Require<Collider>().TakesPointer = false;
        return zone;
    }

    /// <summary>Has a drop zone also take what is let go about it, as on the whole tree around a place in it.</summary>
    public static SceneObject Reaching(this SceneObject zone, Vector2 size)
    {
        zone.Require<BoxCollider>().Size = size;
        return zone;
    }

    /// <summary>A drop zone that stands on the ground, with its feet at a point.</summary>
    public static SceneObject StandingZone(
        this Stage stage,
        Sprite picture,
        Vector2 feet,
        float size,
        SceneObject? parent = null
    )
    {
        var zone = stage.Standing(picture, feet, size, parent, order: -5).Touchable();
        zone.Require<Collider>().TakesPointer = false;
        return zone;
    }

    /// <summary>
    /// The button by which a child says "I am done". The scene makes it do something with <see cref="OnTap"/>.
    /// </summary>
    public static SceneObject GreenButton(this Stage stage) =>
        stage.GreenPicture(new Vector2(6.6f, 0.6f)).Touchable().OnPlate();

    /// <summary>The picture of such a button alone, by which the stage knows when it is lit.</summary>
    public static SceneObject GreenPicture(
        this Stage stage,
        Vector2 at,
        float size = 1.7f,
        SceneObject? parent = null,
        int order = 0
    )
    {
        var button = stage.Prop(Controls.GreenButton, at, size, parent, order);
        stage.GreenPictures.Add(button.Picture());
        return button;
    }

    /// <summary>Has a thing that is faded while it waits look pale and solid, and not like a smudge.</summary>
    public static SceneObject OnPlate(this SceneObject thing)
    {
        thing.Add(new PalePlate { Order = thing.Picture().Order - 1 });
        return thing;
    }

    /// <summary>Leaves an object's own picture transparent, until a controller fades it in.</summary>
    public static SceneObject Unseen(this SceneObject thing)
    {
        thing.Picture().Alpha = 0;
        return thing;
    }

    /// <summary>
    /// Like a round's group, but under a parent that stays, so that its things move with that parent.
    /// </summary>
    public static SceneObject DuringOnly(this Stage stage, StagedRound round, SceneObject parent)
    {
        var group = new SceneObject($"Round {round.Number}", parent).Hidden();
        round.Shows(group);
        foreach (var other in stage.Rounds.Where(other => other != round))
            other.Prepare(() => group.Active = false);
        return group;
    }

    /// <summary>Hides an object until something shows it.</summary>
    public static SceneObject Hidden(this SceneObject thing)
    {
        thing.Active = false;
        return thing;
    }

    /// <summary>Gives a part the name by which a game's scripts find it.</summary>
    public static SceneObject Named(this SceneObject part, string name)
    {
        part.Name = name;
        return part;
    }

    public static SpriteRenderer Picture(this SceneObject thing) => thing.Require<SpriteRenderer>();
}
