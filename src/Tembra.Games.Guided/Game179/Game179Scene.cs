/*
 * Sets out rows of ice blocks with one number missing in each, and ties the right option to the
 * gap it fills. GapInBridge yields two objects for a round, the visible gap and the mended block.
 * They are swapped in one of two ways: by the controller when the child's block lands, or by the
 * round's skip section when the question is passed over.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.RowsBefore;

namespace Tembra.Games.Guided.Game179;

/// <summary>
/// On the ice, the child finds the missing number, and its block mends the row on which a penguin waits.
/// </summary>
public sealed class Game179Scene() : GuidedScene(179, Setting.Ice, new MissingNumber(level: 3))
{
    public override Sprite Icon => Pictures.Penguin;
    protected override Line Story =>
        new("The penguin's ice bridge has a gap in it!", "¡Al puente de hielo del pingüino le falta un bloque!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        var game = stage.Controller(new GP_Game_179ChallengeController { sparkleAudio = Sounds.Sparkle });
        stage.Options(
            new()
            {
                On = Holders.IceBlock,
                Size = new(IceBridge.BlockSide),
                Layout = Layout.Ground(y: -3.7f, width: 9),
                Children = [],
            }
        );
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Add(new TransformAnimation { speed = 9 });
        // The controller's mouth rules do not cover this change of speaker after the intro, so the
        // scene signals it.
        stage.Intro.After.Signal(game.SwitchTOFirstMouthResolver);
        // The bridge is laid before the loop below asks for the gap of each round.
        stage.LayIceBridge();
        stage.LaysOutMended(Holders.IceBlock, size: 3, step: 3.7f);
        foreach (var round in stage.Rounds)
        {
            // The controller's landing step needs both objects, one to fly to and one to show, so
            // they are attached to the right option here.
            var (gap, mended) = stage.GapInBridge(round);
            round.Right.DropsOn([gap], gap, mended, round.Prompt);
            // The child's own block fills it on landing.
            round.Skip.Before.Signal(() => (mended.Active, gap.Picture().Enabled) = (true, false), "fill the gap");
        }
    }
}
