/*
 * Sets up the same fish sorting with three bubbles as drop zones: Build gives SortsFish the spoken
 * task, a way to make each bubble with its group's picture, and the reaction of bubble and
 * octopus.
 */
using Tembra.Games.Sets.FishSorting;

namespace Tembra.Games.Challenge.Game207;

/// <summary>
/// Under the sea, an octopus has blown three big bubbles, and the child puts two things of a kind into each.
/// </summary>
public sealed class Game207Scene()
    : ChallengeScene(207, Setting.UnderWater.Without("coral"), new SortIntoThree(level: 3))
{
    private const float BubbleSize = 3.4f;

    public override Sprite Icon => Pictures.Octopus;

    protected override Line Story =>
        new("The octopus keeps its treasures in bubbles!", "¡El pulpo guarda sus tesoros en burbujas!");

    protected override void Build(Stage stage)
    {
        var octopus = stage.Prop(Pictures.Octopus, new Vector2(-6.4f, 0.9f), size: 2).Animated(Motions.Bob);
        stage.SortsFish(
            new(
                "What is each fish carrying? Drag it to the bubble where it belongs.",
                "¿Qué trae cada pez? Llévalo a la burbuja donde va esa cosa."
            ),
            (index, group) =>
            {
                // The middle bubble sits 0.8 higher than the outer two, which puts neighbouring
                // centres about 3.6 apart, a little more than BubbleSize.
                var bubble = stage.DropZone(
                    new Vector2(3.5f * (index - 1), index == 1 ? -1.3f : -2.1f),
                    Holders.Bubble,
                    BubbleSize
                );
                // One below the sunken things, so they are seen inside the bubble and not covered
                // by it.
                bubble.Picture().Order = Game_206_207_ChallengeController.SunkenOrder - 1;
                // As a child of the bubble, the group's picture pulses along with it.
                stage.Prop(group, bubble.Position - Vector2.UnitY * 0.6f, size: 2, bubble);
                return bubble;
            },
            firstPlace: new Vector2(-0.7f, 0.6f),
            (steps, bubble) => steps.Play(bubble, Motions.Pulse).Play(octopus, Motions.Wobble).Sound(Sounds.Bubbles)
        );
    }
}
