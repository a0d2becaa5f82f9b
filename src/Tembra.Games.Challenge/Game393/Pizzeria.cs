/*
 * Builds the kitchen's objects and keeps those that the scene and the controller need later. The
 * constructor lays out the table, toppings, ovens, mouths and displays, and the other methods add
 * pizzas, digits and the pizzas served in the ending. The pizzas all come from the private Pizza
 * method, so an ingredient has the same relative spot on each. The order of Ingredients ties
 * everything together: it sets the spot on a pizza, the place on the tray and the numbers used in
 * recipes.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game393;

/// <summary>
/// The things of a pizza kitchen: a board with a pizza and its toppings, and three ovens with number displays.
/// </summary>
internal sealed class Pizzeria
{
    /// <summary>
    /// The constructor's list of hues must have as many entries, as Zip stops at the shorter list
    /// and would leave ovens out.
    /// </summary>
    public const int Ovens = 3;
    public static readonly Vector2 PizzaPlace = new(-3.1f, -2.05f);
    public static readonly Thing[] Ingredients =
    [
        Pictures.Tomato,
        Pictures.Corn,
        Pictures.Pepper,
        Pictures.Cheese,
        Pictures.Broccoli,
        Pictures.Onion,
        Pictures.Pineapple,
    ];

    private const float Counter = 0.05f;
    private const float Whole = 2.8f;
    private const float Baked = 1.7f;

    /// <summary>How flat a pizza looks in an oven.</summary>
    private const float Tilted = 0.62f;

    private static readonly Sprite Mouth = Composed.Drawn(
        "oven mouth",
        160,
        120,
        s =>
        {
            s.Flat(Arch(0, 58, 156, 116), Ink.Dusk);
            s.Glow(0, 10, 48, new Ink(Palette.Orange));
        }
    );

    private static readonly Holder Sign = new(
        "oven sign",
        100,
        88,
        Composed.Around(0, 0, 96, 86),
        s => s.Bold(Box(-48, -42, 96, 84, 18), new Ink(Palette.Paper), 0)
    );

    private readonly Stage stage;
    private readonly SceneObject bowls;

    public Pizzeria(Stage stage)
    {
        this.stage = stage;
        stage
            .Prop(stage.Furniture.Table(840, 56).WithPivot(0.5f, 1), new Vector2(0, PizzaPlace.Y - 1.5f), order: -10)
            .OnShadow(-11);
        stage.Prop(stage.Furniture.Tray(850, 264), new Vector2(0, PizzaPlace.Y), order: -9);
        // This has to exist before the toppings are made, because Topping hangs its dish and its
        // named place under it.
        bowls = new SceneObject("Bowls", stage.Play);
        Toppings = [.. Ingredients.Select(Topping)];
        // The ovens stand at x = -1.4, 1.4 and 4.2, and the mouths and displays are placed above
        // these same points.
        Vector2[] feet = [.. Enumerable.Range(0, Ovens).Select(oven => new Vector2(2.8f * oven - 1.4f, Counter))];
        Hue[] hues = [Hue.Orange, Hue.Blue, Hue.Green];
        OvenBodies = [.. feet.Zip(hues, (place, hue) => stage.Prop(Kitchen.RoundOven(hue), place, order: -8))];
        // The colliders only tell whether a pizza touches an oven, so they leave the pointer
        // alone.
        foreach (var oven in OvenBodies)
            oven.Touchable().Require<Collider>().TakesPointer = false;
        Mouths = Array.ConvertAll(feet, place => stage.DropZone(place + Vector2.UnitY * 0.95f, Mouth, size: 2));
        Displays = Array.ConvertAll(
            feet,
            place => new SceneObject("Display", stage.Play) { Position = place + Vector2.UnitY * 2.4f }
        );
    }

    public SceneObject[] Toppings { get; }
    public SceneObject[] OvenBodies { get; }
    public SceneObject[] Mouths { get; }
    public SceneObject[] Displays { get; }

    /// <summary>A pizza on the board, seen from above, with every ingredient hidden on it.</summary>
    public SceneObject TopView() => Pizza(PizzaPlace, Whole, 1, Ingredients, isTopped: false, stage.Play);

    /// <summary>A pizza on the board with its toppings.</summary>
    public SceneObject Finished(IEnumerable<Thing> on, SceneObject parent) =>
        Pizza(PizzaPlace, Whole, 1, on, isTopped: true, parent);

    /// <summary>A hidden pizza in an oven, with its toppings hidden too.</summary>
    public SceneObject InOven(int oven, IEnumerable<Thing> on) =>
        Pizza(Mouths[oven].Position - Vector2.UnitY * 0.2f, Baked, Tilted, on, isTopped: false, stage.Play).Hidden();

    /// <summary>In the ending, pizzas with these toppings lie on the board, each with their number.</summary>
    public void Serve(IReadOnlyList<Thing[]> recipes)
    {
        var served = new SceneObject("Served pizzas");
        foreach (var (place, recipe) in recipes.Index())
        {
            // The row is centred on x = 0: five recipes stand at -3.8, -1.9, 0, 1.9 and 3.8.
            var at = new Vector2(1.9f * (place - (recipes.Count - 1) / 2f), PizzaPlace.Y);
            Pizza(at, width: 1.8f, tilt: 1, recipe, isTopped: true, served);
            stage.Prop(
                Cards.Blank(Hue.Green).With(recipe.Length),
                at - 0.93f * Vector2.UnitY,
                size: 0.62f,
                served,
                order: 3
            );
        }
        // The bowls make way in the same step that brings in the served pizzas, which stay hidden
        // until the ending.
        stage.Ending.Before.Fade(bowls, 0).Show(served.Hidden());
    }

    /// <summary>
    /// The digits of all rounds pile up hidden under one display, and the controller hides the
    /// siblings before it shows the current one.
    /// </summary>
    public SceneObject Digit(int oven, int number) =>
        stage.Prop(Sign.With(number), Displays[oven].Position, parent: Displays[oven]).Hidden();

    /// <summary>
    /// The name includes the tilt to tell the two shapes apart, formatted the same way in every
    /// culture.
    /// </summary>
    private static Sprite Crust(float tilt) =>
        Composed.Drawn(
            FormattableString.Invariant($"pizza crust {tilt}"),
            250,
            250 * tilt,
            s =>
            {
                s.Bold(Oval(0, 0, 120, 120 * tilt), 0xE0A050, 7);
                s.Flat(Oval(0, -1, 104, 104 * tilt), 0xFFE9A0);
            }
        );

    /// <summary>Every ingredient has its own spot: one in the middle, and the others in a ring.</summary>
    private SceneObject Pizza(
        Vector2 at,
        float width,
        float tilt,
        IEnumerable<Thing> on,
        bool isTopped,
        SceneObject parent
    )
    {
        var pizza = stage.Prop(Crust(tilt), at, width, parent, order: 1);
        foreach (var thing in on)
        {
            var place = Array.IndexOf(Ingredients, thing);
            // Places 1 to 6 lie 60 degrees apart: place 3 is straight left of the middle and place
            // 6 straight right, 0.784 away on a pizza 2.8 wide. Tilt flattens the ring's height
            // only. Things must come from Ingredients, since the spot follows from their index.
            var spot =
                place == 0
                    ? Vector2.Zero
                    : 0.28f * width * new Vector2(float.CosPi(place / 3f), tilt * float.SinPi(place / 3f));
            // The square root shrinks a piece less than the crust is flattened: at 0.62 it keeps
            // about 0.79 of its size.
            var piece = stage.Prop(thing, at + spot, 0.24f * width * MathF.Sqrt(tilt), pizza, order: 2);
            (piece.Name, piece.Active) = (thing.English.Name, isTopped);
        }
        return pizza;
    }

    private SceneObject Topping(Thing thing, int index)
    {
        // Four toppings lie in the upper row, from x = -0.4 in steps of 1.42, and three in the
        // lower one, shifted by half a step to start at 0.31.
        var at = new Vector2(
            1.42f * (index % 4) + (index < 4 ? -0.4f : 0.31f),
            PizzaPlace.Y + (index < 4 ? 0.7f : -0.7f)
        );
        stage.Prop(Groups.Dot(Hue.White), at, size: 1.3f, bowls, order: -8);
        // The parent marks the topping's home and carries its name. The controller flies a topping
        // back to the parent's position and finds the matching piece on the pizza by the parent's
        // name.
        var topping = stage
            .Prop(thing, at, size: 1.05f, new SceneObject(thing.English.Name, bowls) { Position = at })
            .AsOption(new Game_393_InteractionManager());
        stage.Prop(Props.Shadow(), at - Vector2.UnitY * 0.42f, size: 0.9f, topping, order: -1).AsHomeShadow();
        stage
            .Prop(thing.Sprite.Silhouette(Palette.White), at, size: 1.25f, topping, order: -1)
            .AsHighlight()
            .Add(new FadesWith { Leader = topping.Picture() });
        return topping;
    }
}
