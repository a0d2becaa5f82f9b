/*
 * Stages a matching game with a shared row of framed pictures, an empty frame beside it and two
 * blocks to choose from. The row is made before the controller, which needs its frames for
 * wiggling. One hidden frame serves all the rounds: it is emptied when a round is prepared and
 * filled when the gap is. The ending brings in separate frames, one for each round's answer.
 */
namespace Tembra.Games.Guided.Game413;

/// <summary>
/// In the playroom, three framed pictures belong together. The child finds the one that goes with them, and it is hung
/// beside them.
/// </summary>
public sealed class Game413Scene() : GuidedScene(413, Setting.Playroom, new Sorting(level: 1))
{
    private const float FrameWidth = 2.1f;
    private static readonly Bounds Row = new(new(-4.9f, 0.9f), new(2, 3.6f));

    protected override Line Story => new("We are hanging up our pictures!", "¡Estamos colgando nuestros cuadros!");

    protected override void Build(Stage stage)
    {
        var row = stage.SharedSubjects(
            new()
            {
                On = Holders.Frame,
                HolderApart = true,
                Area = Row,
            }
        );
        var game = stage.Controller(
            new GP_Game_413_ChallengeController
            {
                middleOption = [.. row.Select(subject => subject.Renderer.Owner.Parent!)],
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Block,
                Layout = Layout.Ground(),
            }
        );

        var empty = Holders.Frame.With(Choices.Gap);
        // The frame is centred on x = 2 + 0.3 + 1.05 = 3.35, which leaves a gap of 0.3 to the
        // right of the row.
        var last = stage
            .Prop(empty, new Vector2(Row.Max.X + 0.3f + FrameWidth / 2, Row.Center.Y), FrameWidth, order: -10)
            .Hidden()
            .Picture();
        foreach (var round in stage.Rounds)
        {
            round.Shows(last.Owner);
            // The frame still holds the picture of the round before, so it is emptied here.
            round.Prepare(() => last.Sprite = empty.Fitted(FrameWidth, FrameWidth));
            var hung = Holders.Frame.With(round.Right.Choice.Picture).Fitted(FrameWidth, FrameWidth);
            round.FillsGap(() => last.Sprite = hung, at: last.Owner);
        }

        stage.RevealOptions = game.FadeInAllOption;
        var prompts = stage.Every(round => round.Prompt.After);
        // The ids start at 1 because WiggleMiddleOption subtracts 1. The cues run in the order
        // they are added: each picture, then the left and the right option, with a wait of 0.5
        // after each.
        foreach (var id in Enumerable.Range(1, row.Length))
            prompts.Signal(() => game.WiggleMiddleOption(id)).Wait(0.5);
        prompts.Signal(game.WiggleLeftOption).Wait(0.5).Signal(game.WiggleRightOption).Wait(0.5);

        stage.KeepsWhatFollows();
        foreach (var round in stage.Rounds)
        {
            var found = Holders.Frame.With(round.Right.Choice.Picture);
            var hung = stage.Prop(found, new Vector2(stage.InRow(round, step: 1.95f), 2.2f), size: 1.85f).Hidden();
            stage.Ending.Before.Enters(hung);
        }
    }
}
