/*
 * Adds an egg-gathering game between the last round and the ending. Write builds the hidden roost,
 * opens the eggs to taps once it shows, and leads through a section at AllEggsTime to the ending.
 * Keep draws the result for the farewell, using the same InBasket places where the falling eggs
 * land.
 */
using static Tembra.Games.Challenge.Game603.Override_Game_603_ChallengeController;
using static Tembra.Games.Challenge.Game603.Override_Game_603_InteractionManager;

namespace Tembra.Games.Challenge.Game603;

/// <summary>The play after the last round: two shelves of eggs, to be tapped into a basket.</summary>
internal static class EggHunt
{
    /// <summary>
    /// Eggs must be even, as the eggs fill exactly two shelves: with twelve, 0 to 5 go on the upper
    /// and 6 to 11 on the lower. An odd number would give the last egg a shelf index of 2, out of
    /// range.
    /// </summary>
    private const int EggsOnShelf = Eggs / 2;
    private const float FallTime = 0.7f;
    private const float EggSize = 1.2f;

    private const float ShelfForBasket = -0.1f;

    private static readonly Vector2 Basket = new(0, -2.4f);

    public static void Write(Stage stage, Override_Game_603_ChallengeController game)
    {
        var roost = new SceneObject("Roost", stage.Play).Hidden();
        stage.Prop(stage.Furniture.DeepBasket, Basket, size: 3.8f, roost, order: -2);
        // The eggs' orders are their indexes, which lie between the basket's back at -2 and its
        // front at 30, so they drop into it and not before it.
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, size: 3.8f, roost, order: 30);
        stage.Standing(Pictures.Hen, new Vector2(-3.6f, -3.7f), size: 2.4f, roost).Animated(Motions.Breathe);
        // From the top down, since the egg's index divided by EggsOnShelf picks the shelf.
        float[] shelves = [2.4f, 0.3f];
        foreach (var level in shelves)
            stage.Shelf(760, new Vector2(0, level), parent: roost, order: -3);
        SceneObject[] eggs =
        [
            .. Enumerable.Range(0, Eggs).Select(index => Egg(stage, roost, index, shelves[index / EggsOnShelf])),
        ];

        var encore = stage.InvitesAfterwards(
            new(
                "The hen has laid twelve eggs! Tap each egg to put it in the basket.",
                "¡La gallina puso doce huevos! Toca cada huevo para ponerlo en la canasta."
            )
        );
        encore
            .Before.Signal(game.FadeOutSchedule)
            .Signal(game.FadeOutNumbers)
            .Signal(() => Array.ForEach(game.Boxes, box => box.TakeTaps(false)), "close the row")
            .Wait(0.5)
            .Show(roost)
            .Sound(Sounds.Cluck);
        // The pause comes before the eggs' PlayAutoComplete signals, so the timeline reaches those
        // only when it runs on past this point.
        encore.After.Signal(game.PauseTimelineForEggs).Wait(0.1);
        foreach (var egg in eggs)
        {
            encore.Before.OpensToTaps(egg);
            encore.After.Signal(egg.Require<Override_Game_603_InteractionManager>().PlayAutoComplete);
        }
        var gathered = encore.Then(stage.Script.Pinned("all eggs gathered", AllEggsTime));
        // Waits for as long as one fall, so that the last egg is in the basket before they are
        // counted.
        gathered.Speech.Wait(FallTime).Sound(Sounds.Cluck).Say(new("Twelve eggs!", "¡Doce huevos!"));
        gathered.Then(stage.Ending);
        stage.Key.Ending.AddRange(eggs.Select(egg => egg.TapWhileOpen()));
    }

    /// <summary>The full basket on a shelf, for the farewell.</summary>
    public static void Keep(Stage stage, SceneObject parent)
    {
        const float Size = 0.55f;
        stage.Shelf(300, new Vector2(0, ShelfForBasket), parent: parent, order: -3);
        // Scaling also shrinks the basket's offset from its parent, so the position takes Size *
        // Basket off again. The basket's point ends at height -0.1 + 0.88 = 0.78, whatever Basket
        // is.
        var full = new SceneObject("Full basket", parent);
        stage.Prop(stage.Furniture.DeepBasket, Basket, size: 3.8f, full, order: -2);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, size: 3.8f, full, order: 30);
        for (var index = 0; index < Eggs; index++)
            stage.Prop(Pictures.Egg, Basket + InBasket(index), 0.7f * EggSize, full, order: index);
        (full.Scale, full.Position) = (new Vector2(Size), new Vector2(0, ShelfForBasket + 0.88f) - Size * Basket);
    }

    /// <summary>
    /// With six eggs on a shelf this runs from -2.5 to 2.5, which centres the row.
    /// </summary>
    private static float FromMiddle(int index) => index % EggsOnShelf - (EggsOnShelf - 1) / 2f;

    /// <summary>
    /// The whole-number division gives the row: eggs of the first shelf land at height 0.45 above
    /// the basket's point, those of the second at 0.1.
    /// </summary>
    private static Vector2 InBasket(int index) => new(0.42f * FromMiddle(index), 0.45f - 0.35f * (index / EggsOnShelf));

    private static SceneObject Egg(Stage stage, SceneObject roost, int index, float shelf)
    {
        var at = new Vector2(1.5f * FromMiddle(index), shelf + EggSize / 2 - 0.05f);
        var fall = Basket + InBasket(index) - at;
        // The keys are offsets from the egg's place on the shelf. Egg 0 starts at (-3.75, 2.95)
        // and lands at (-1.05, -1.95), so it hops up by 0.5 in the first quarter and ends at (2.7,
        // -4.9). The final scale of 0.7 is the one that Keep draws with.
        var down = new AnimationClip(EggDown, FallTime, ClipEnd.Hold)
            .Move("", (0, 0, 0), (FallTime / 4, fall.X / 4, 0.5f), (FallTime, fall.X, fall.Y))
            .Scale("", (0, 1), (FallTime, 0.7f));
        return stage
            .Prop(Pictures.Egg, at, EggSize, roost, order: index)
            .Animated(null, down)
            .TappedLater(new Override_Game_603_InteractionManager { optionType = OptionType.Eggs });
    }
}
