/*
 * Stages a drag and drop game in which season cards go back into the gaps of a poster. Build
 * gathers what the rounds share, the card sprites and the narration start times, and gives them to
 * the controller, whose sprites Deal then uses to lay out each round. The first round is played as
 * a demonstration from the turns that Deal added. A season's number is its index in the sprites,
 * the poster places and Game.Frames, so these must keep one order, from spring on.
 */
namespace Tembra.Games.Guided.Game576;

using Game = Override_GP_Game576_ChallengeController;

/// <summary>In the park, the child hangs the missing seasons back on the poster of the year.</summary>
public sealed class Game576Scene() : GuidedScene(576, Setting.Park, new SeasonOrder(level: 1))
{
    private const float CardSize = 2.3f;
    private const float PosterLevel = 2.2f;

    private static readonly Line AndAgain = new("Then spring comes again.", "Luego llega otra primavera.");

    public override Sprite Icon => Pictures.FallLeaves;

    protected override Line Story =>
        new("The wind blew the seasons off our poster!", "¡El viento tiró las estaciones de nuestro cartel!");

    protected override int RoundCount => Game.GradedChallenges + 1;

    /// <summary>The seasons stand out as they are named, and only then does the year begin again.</summary>
    protected override Round Adapted(Round round, int challenge) => round with { Explanation = round.Hint };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, Patter.DragIt);
        stage.Keyboard = new Override_GP_Game576_KeyboardAccessibilityManagerGenericScript();
        stage.Board(820, 230, new Vector2(0, PosterLevel), order: -9);
        var first = stage.Rounds[0];
        // The first round's right and wrong seasons together have to make up the whole year,
        // because the sprites are looked up by season number.
        var seasons = first.Lesson.Right.Concat(first.Lesson.Wrong).OrderBy(season => (int)season.Value);
        // Spring is skipped, so index 0 is summer, 1 fall and 2 winter, as PlaySeasonAudio
        // expects.
        var narrations = new AudioTimeOnTimeLine([
            .. SeasonOrder.Year.Skip(1).Select(season => Narration(first, season)),
        ]);
        var game = stage.Controller(
            new Game
            {
                answerSprite = [.. seasons.Select(season => season.Picture.Fitted(CardSize, CardSize))],
                audioTimeOnTime = stage.Each(_ => narrations),
            }
        );
        foreach (var round in stage.Rounds)
            Deal(stage, round, game);
        stage.PointOutOptions(game.WiggleCard);
        stage.Every(round => round.Skip.Before).Signal(game.TurnOffInteraction);
        // The controller's FeedbackTime gives this same time once challenge 2 has all its right
        // answers, and from here the script leads on to that round's Correct.
        stage.Script.Pinned("second year complete", Game.SecondChallengeEndTime).Then(stage.Rounds[1].Correct);

        // Needs the turns and the interaction managers that Deal has added. Each card is shown
        // being dragged, and DemoAnswer then has the controller place it.
        foreach (var turn in first.Turns)
            first
                .Question.After.Demonstrate(turn.Right)
                .Signal(turn.Right.Thing.Require<Override_GP_Game576_InteractionManager>().DemoAnswer)
                .Wait(1);
        // Cleared only after the loop has read them. The first round's question then runs straight
        // on to Correct, with no answer from the child.
        first.Turns.Clear();
        first.Question.Then(first.Correct);
    }

    /// <summary>
    /// Adds a section to the round that tells of the season's weather, and returns its start, which
    /// a tap on the card later jumps to.
    /// </summary>
    private static double Narration(StagedRound round, SeasonOrder.Season season)
    {
        var section = round.Section(season.Name.English, game => game.PromptFinished);
        section.Speech.Say(season.Weather);
        return section.Start;
    }

    private static void Deal(Stage stage, StagedRound round, Game game)
    {
        var (lesson, cards) = (round.Lesson, game.answerSprite);
        var (poster, ground) = (
            Layout.Row(PosterLevel, width: 9.9f).Places(cards.Length, 0),
            Layout.Row(-2.5f).Places(lesson.Right.Count, 0)
        );
        // Keyed by season number and holding only the missing seasons, so a lookup that finds
        // nothing means the card still hangs on the poster.
        var gaps = lesson.Right.ToDictionary(
            season => (int)season.Value,
            season => stage.DropZone(poster[(int)season.Value], stage.Furniture.Slot(150, 180), size: 2.2f, round.Group)
        );
        var misplaced = round.Correction(Patter.TryAgain);
        // If fall is missing, entry 2 is its gap and the other entries are cards, so the
        // explanation can pick out the seasons by number either way.
        SceneObject[] year =
        [
            .. cards.Select(
                (card, season) =>
                    gaps.GetValueOrDefault(season) ?? stage.Prop(card, poster[season], parent: round.Group, order: -5)
            ),
        ];
        round.Solved.Speech.PicksOut(year, lesson.Explanation).Say(AndAgain);
        foreach (var (index, choice) in lesson.Right.Index())
        {
            var season = (int)choice.Value;
            // Every other round, the cards lie in the order of the year.
            var card = stage
                .Prop(cards[season], ground[(index + round.Number) % ground.Length], parent: round.Group)
                .AsOption(new Override_GP_Game576_InteractionManager());
            // The controller finds both the narration and the sprite for the gap by this name, so
            // it must be one of Game.Frames.
            card.Name = Game.Frames[season];
            var option = round.Offer(card, choice, isRight: true);
            option.DropsOn(gaps.Values, gaps[season], placed: null, misplaced);
            // The gap takes on the card's picture when it is filled, so the dragged card needn't
            // stay.
            option.Data.shouldStayVisible = false;
        }
        var (first, last) = (round.Options[0].Object, round.Options[^1].Object);
        var (firstGap, lastGap) = (gaps.Values.First(), gaps.Values.Last());
        // The wrong move of the first turn drags the last card to the first gap. Only the first
        // and last cards get turns, which covers a round with two gaps.
        round.Turns.Add(new Turn(Move.Drag(first, firstGap), Move.Drag(last, firstGap)));
        round.Turns.Add(new Turn(Move.Drag(last, lastGap)));
    }
}
