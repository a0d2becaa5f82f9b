/*
 * Sets up fish sorting with three boxes on the sea floor: Build gives SortsFish the spoken task, a
 * way to make each box, and the reaction in which bubbles rise and the dolphin spins.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.FishSorting;

namespace Tembra.Games.Challenge.Game206;

/// <summary>
/// Under the sea, fish bring sunken things, and the child sorts them into three boxes while a dolphin looks on.
/// </summary>
public sealed class Game206Scene()
    : ChallengeScene(206, Setting.UnderWater.Without("coral"), new SortIntoThree(level: 1))
{
    /// <summary>
    /// One above the sunken things, so a box is drawn in front of what is put into it.
    /// </summary>
    private const int BoxOrder = Game_206_207_ChallengeController.SunkenOrder + 1;

    /// <summary>
    /// The group's picture gets 180 by 96 around (0, 6), which is the middle of the linen panel:
    /// that runs from -48 to 60, so a small rim stays free.
    /// </summary>
    private static readonly Holder Box = new(
        "wide sunken box",
        250,
        170,
        Composed.Around(0, 6, 180, 96),
        s =>
        {
            s.Bold(Forms.Box(-118, -76, 236, 156, 10), Paints.Timber, 6);
            s.Bold(Forms.Box(-124, -82, 248, 24, 8), Paints.Timber.Light(0.2f), 3);
            s.Flat(Forms.Box(-100, -48, 200, 108, 12), Paints.Linen);
        }
    );

    public override Sprite Icon => Pictures.TropicalFish;

    protected override Line Story =>
        new(
            "So many things have sunk! The fish are tidying up.",
            "¡Se hundieron muchas cosas! Los peces están acomodando todo."
        );

    protected override void Build(Stage stage)
    {
        var dolphin = stage.Prop(Pictures.Dolphin, new Vector2(6.95f, 1.7f), size: 1.6f).Animated(Motions.Bob);
        stage.SortsFish(
            new(
                "What is each fish carrying? Drag it to the box where it belongs.",
                "¿Qué trae cada pez? Llévalo a la caja donde va esa cosa."
            ),
            (index, group) =>
            {
                // Indexes 0, 1 and 2 give x = -3.5, 0 and 3.5.
                var box = stage.DropZone(new Vector2(3.5f * (index - 1), -2.7f), Box.With(group), size: 3.1f);
                box.Picture().Order = BoxOrder;
                return box;
            },
            firstPlace: new Vector2(-0.72f, 1.55f),
            (steps, box) => steps.Effect(Fx.Bubbles, box).Play(dolphin, Motions.Spin)
        );
    }
}
