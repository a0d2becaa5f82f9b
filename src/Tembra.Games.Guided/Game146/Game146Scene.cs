/*
 * Sets up a riddle game in which the right answer appears as a painting on an easel. Two props
 * share the canvas: a gap that stands there during the riddle and a painting that takes its place.
 * Each question puts the gap back, and each right answer sets the brush moving, fills the painting
 * from the chosen card and swaps the two.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game146;

/// <summary>In the park, the child solves riddles, and a magic brush paints each answer on an easel.</summary>
public sealed class Game146Scene() : GuidedScene(146, Setting.Park, new Riddles(level: 2))
{
    private static readonly Vector2 Canvas = new(0, 1.9f);

    private static readonly Sprite Easel = Drawn.Sprite(
        "easel in the park",
        s =>
        {
            s.Easel(0, 122, 320, 280, 134);
            s.Bold(Box(-140, -124, 280, 248, 8), Ink.White, 6);
        }
    );

    public override Sprite Icon => Pictures.Paint;
    protected override Line Story =>
        new("This magic brush paints what we guess!", "¡Este pincel mágico pinta lo que adivinamos!");

    protected override void Build(Stage stage)
    {
        // The last round is left out of the row below.
        stage.EndsWith(Kept.Question);
        // The paintings before the last one are finished, too.
        stage.Reunites(
            stage.Rounds.SkipLast(1).Select(round => Holders.Frame.With(round.Lesson.Right[0].Picture)),
            level: -3.8f,
            step: 2.2f,
            size: 1.7f
        );
        stage.OwnSubjects();
        stage.Prop(Easel, Canvas, order: -6);
        var brush = stage
            .Prop(Pictures.Paintbrush, Canvas + new Vector2(2.3f, 0), size: 1.6f, order: 4)
            .Animated(Motions.Bob);
        var riddle = stage.Prop(Choices.Gap, Canvas, size: 1.8f);
        var painting = stage.Prop(Choices.Gap, Canvas).Hidden();
        // One scale serves every painting, as only the sprite changes from round to round.
        painting.Scale = new Vector2(1.4f);
        var game = stage.Controller(new Game_146_GP_ChallengeController { sparkles = Fx.Sparkle.At(Canvas) });
        stage.Options(
            new()
            {
                Layout = Layout.Ground(y: -3.8f),
                Size = new(2.3f),
                Children = OptionStyle.Cards,
            }
        );
        foreach (var round in stage.Rounds)
        {
            // The controller has a single emitter, so it is moved to the right card before each
            // round.
            round.Prepare(() => game.sparkles.Owner.Position = round.Right.Home);
            // Undoes the swap of the round before, or the old answer would still hang there.
            round.Question.Before.Hide(painting).Show(riddle);
            round.Correct.Before.Play(brush, Motions.SideToSide).Sound(Sounds.Scribble);
            // Takes the sprite from the right option itself, so the painting matches its card.
            round.FillsGap(
                () =>
                    (painting.Picture().Sprite, painting.Active, riddle.Active) = (
                        round.Right.Data.optionSprite,
                        true,
                        false
                    ),
                at: painting
            );
            // Holds the finished painting for a moment before the sequence goes on.
            round.Correct.Before.Wait(0.8);
        }
        stage.Ending.Before.Signal(game.SwitchHostMouthAnim);
    }
}
