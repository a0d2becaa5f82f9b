/*
 * Tells a picture book with one spread for each round, where the child picks one of two ways to go
 * on. Each round has two branches, the special section for the first option and the skip section
 * for the second, and both lead into one shared section that reads the rest of the page. The
 * branches put the chosen picture into the book and, except in the last round, onto a card that is
 * shown at the end. Offer adds the options in the order of page.Ways, because the branches look
 * both up by the same index.
 */
namespace Tembra.Games.Challenge.Game438;

/// <summary>
/// In the tree house, the child chooses how a picture book goes on, and each choice is stuck onto its page.
/// </summary>
public sealed class Game438Scene() : ChallengeScene(438, Setting.TreeHouse, new ChooseTheStory())
{
    /// <summary>
    /// By option: the first on the left, the second on the right.
    /// </summary>
    private static readonly Vector2[] Places = [new(-2.1f, -2.2f), new(2.1f, -2.2f)];

    /// <summary>Of the picture in the open book.</summary>
    private static readonly Vector2 Middle = new(-1.7f, 2);

    public override Sprite Icon => ChooseTheStory.Pages[0].Picture.Portrait;

    protected override Line Story => new("This story is not finished yet.", "Este cuento todavía no está terminado.");

    protected override void Build(Stage stage)
    {
        (stage.Rules.isSpecialAnimAfterChallenge, stage.HowToPlay) = (true, Patter.TapIt);
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.NeedsOneAnswer();
        var game = stage.Controller(new Game_438_ChallengeController { sparkle = Fx.Sparkle.Create() });
        var book = new PictureBook(stage, new Vector2(0, 2), Icon, Hue.Green).OnShelf();
        foreach (var (round, page) in stage.Rounds.Zip(ChooseTheStory.Pages))
        {
            // At the end the book is open at the last page, and the others are before it as the child has told them.
            var copy = round == stage.Rounds[^1] ? null : Copy(stage, round);
            // Spreads are added in the order of the rounds, and the round's number is what the
            // book is later turned to.
            book.AddSpread(page.Picture, page.Words);
            round.Question.Before.TurnsTo(book, round.Number);
            Offer(stage, round, page);
            foreach (var (place, branch) in ((Section[])[round.Special, round.Skip]).Index())
            {
                // A way without a sequel is wrong, so its branch tells the other way instead. If
                // only the second way has one, place 0 gives 1 - 0 = 1 and place 1 stays 1. At
                // least one way must have a sequel, since the lines below take it as not null.
                var told = page.Ways[place].Sequel is null ? 1 - place : place;
                // The sticker flies to the picture's place and is hidden as the book takes over
                // the same picture.
                var sticker = stage.Toss(branch.Before, round.Options[told], Middle, size: 1.3f, round.Group);
                var (sequel, picture) = (page.Ways[told].Sequel!, page.Ways[told].Told!.Picture);
                branch
                    .Before.Hide(sticker)
                    .Signal(() => book.TellsOn(round.Number, picture, sequel), "tell on")
                    .Signal(() => copy?.Sprite = OnCard(round, picture), "copy the page");
                branch.Speech.Clear().Say(sequel);
                branch.End = game.ContinueStoryReading;
            }
            // ContinueStoryReading, which ends both branches, jumps to challangeAutoCompleteTime.
            // Storing the start of this section there is what joins the branches again.
            var reading = round.Section("story goes on", controller => controller.SpecialAnimationFinished);
            reading.Speech.Say(page.Then).Fade(round.Group, 0, 0.3).Wait(0.3);
            round.Data.challangeData.challangeAutoCompleteTime = reading.Start;
        }

        // A free choice cannot be a mistake.
        stage.Key.ScoreWithMistakes = 100 * stage.Rounds.Count(round => round.Lesson.Wrong.Count == 0) / RoundCount;
    }

    private static SpriteRenderer Copy(Stage stage, StagedRound round)
    {
        // Cards stand 2.3 apart by index: -3.45, -1.15, 1.15 and so on.
        var place = new Vector2(2.3f * round.Index - 3.45f, -2.7f);
        // Starts with the gap picture, which a branch replaces through the renderer returned here
        // once the child has chosen.
        var copy = stage.Prop(OnCard(round, Choices.Gap), place, parent: stage.Backdrop).OnShadow().Hidden();
        stage.Ending.Before.Enters(copy);
        return copy.Picture();
    }

    private static Sprite OnCard(StagedRound round, Sprite picture) =>
        Cards.Picture(picture, Hue.At(round.Number)).Fitted(2.1f, 2.1f);

    private static void Offer(Stage stage, StagedRound round, ChooseTheStory.Page page)
    {
        foreach (var (place, way) in page.Ways.Index())
            round.Offer(
                stage
                    .Prop(Cards.Picture(way.Thing, Hue.At(round.Number + place)), Places[place], 2.7f, round.Group)
                    .Unseen()
                    .AsOption(),
                Choices.Of(way.Thing),
                isRight: way.Sequel is not null
            );
        // With no wrong way there is no single answer to tap, so the turn takes an option by
        // index: rounds 0 and 1 the first, 2 and 3 the second, 4 the first again.
        if (round.Lesson.Wrong.Count > 0)
            round.TapsItsAnswer();
        else
            round.Turns.Add(new Turn(Move.Tap(round.Options[round.Index / 2 % 2].Object)));
    }
}
