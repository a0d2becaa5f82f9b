/*
 * Builds the page-turning game, where a tap on the book asks the controller to load the next page.
 * The reading's signals drive the controller, which times the waits and counts the pages. Page and
 * reminder times reach it through borrowed fields in the data of the first two rounds.
 */
namespace Tembra.Games.Guided.Game322;

/// <summary>
/// In the tree house, the child turns the pages of a story, and then puts its missing pictures into the book.
/// </summary>
public sealed class Game322Scene() : GuidedScene(322, Setting.TreeHouse, new StoryBook(level: 1))
{
    public override Sprite Icon => Pictures.OpenBook;
    protected override Line Story => new("This book is about a picnic!", "¡Este libro trata de un día de campo!");

    protected override void Build(Stage stage)
    {
        var reading = new Reading(stage, Hue.Green);
        var game = stage.Controller(
            new GP_Game_322_ChallangeController
            {
                book = stage.TakesTaps(
                    reading.Book,
                    new GP_Game_322_InteractionManager(),
                    taps: reading.PageTimes.Length
                ),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                Size = new(2.6f),
                Layout = Layout.Ground(y: -3.75f, width: 9),
                Children = OptionStyle.Cards,
            }
        );
        stage.Reunites(round => round.Answer, level: -3.75f, step: 1.75f, size: 1.6f);
        stage.PointsAtOptionsWith(game.OptionWiggle);
        reading.Write(game.NextPageOpenedWaitingForAns, game.PromptAfterOpeningNewPage, invites: Speaker.Friend);
        // The controller takes page-turning times from the first record and instruction times from
        // the second, so these two calls must keep their rounds.
        Lend(stage.Rounds[0].Data.challangeData, reading.PageTimes);
        Lend(stage.Rounds[1].Data.challangeData, reading.ReminderTimes);
        stage.OpensAtQuestions(reading.Book);
    }

    /// <summary>
    /// The order matches the controller's switch on its count: 0 reads the first field, 1 the
    /// second, and higher counts the third. An array shorter than three throws.
    /// </summary>
    private static void Lend(ChallangeData times, double[] byPage) =>
        (times.challangeSkiptTime, times.challangeAutoCompleteTime, times.challengeSpecialAnimTime) = (
            byPage[0],
            byPage[1],
            byPage[2]
        );
}
