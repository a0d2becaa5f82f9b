/*
 * Lays out a stall of four framed pictures and writes the extra section that lies between the
 * first pick and the second. The controller is made before the sections, because they call back
 * into it when they end. A star hangs on the mark of each option, under the name by which the
 * controller looks it up.
 */
using Tembra.Games.Assessment.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game1010;

/// <summary>At the market, the child picks two pictures of one kind from the stall.</summary>
public sealed class Game1010Scene() : CheckUpScene(1010, Setting.Market, new FindBothOfAKind(level: 1))
{
    protected override Line Story => new("They sell pictures at the market!", "¡En el mercado venden cuadros!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new EE_Game10_OverrideScript());
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Frame,
                Size = new(2.1f),
                Layout = Layout.Table(-1.9f),
            }
        );
        foreach (var option in stage.Rounds[0].Options)
            stage
                .Prop(
                    Marks.Star(option.Look!.Whole.Size),
                    option.Object.Position,
                    parent: option.Object.Part(OptionPart.Mark),
                    order: 3
                )
                .Named("Star");
        foreach (var round in stage.Rounds)
        {
            var firstPick = round.Section("first pick", _ => game.CorrectAnswerFinished);
            firstPick.Speech.Say(new Line("Now pick one more.", "Ahora elige otro cuadro."));
            // The controller's FeedbackTime returns this for the first pick, so that its feedback
            // runs up to "Now pick one more."
            round.Options.ForEach(option => option.Data.overrideAutoCompleteTimeOnTimeline = firstPick.Start);
            round.Correct.End = game.CorrectAnswerFinished;
        }
        stage.TakesSeveralPicks();

        // What found no room on the stall stands before it.
        var pairs = stage.Each(round => round.Answers);
        // The pairs of the first three rounds stand at the stall's height, and those from the
        // fourth round on stand lower, at -4.45.
        stage.Reunites(pairs[..3], level: -1.87f, step: 2.9f, size: 2.65f);
        stage.Reunites(pairs[3..], level: -4.45f, step: 2.9f, size: 2.65f);
    }
}
