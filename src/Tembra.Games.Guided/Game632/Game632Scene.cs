/*
 * Lays out seven stars once and deals new words onto them in every round, four right and the rest
 * wrong. Card makes a star with a parent that bears the word, Deal fills the stars of one round
 * and plans its taps, and the controller takes the resulting sprites as optionSprites. A round is
 * solved only after several taps, so the Special section carries the play on from one found star
 * to the next. Each solved round lifts the rocket, which takes the middle of the stage at the end.
 */
using Tembra.Games.Sets.Launches;

namespace Tembra.Games.Guided.Game632;

using Game = Override_GP_Game_632_ChallengeController;

/// <summary>At night, the child finds the same word on four of seven stars, and their light fuels a rocket.</summary>
public sealed class Game632Scene() : GuidedScene(632, Setting.NightSky.Without("cabin"), new SightWords(level: 3))
{
    private const int CardCount = 7;
    /// <summary>
    /// An index into the seven cards. It is the controller's tutorialId and also the last entry in
    /// the first row of RightCards, after the stars that are worked through first.
    /// </summary>
    private const int DemoTap = 0;
    private const float StarSize = 2.35f;

    /// <summary>By round, the cards that bear the word.</summary>
    private static readonly int[][] RightCards =
    [
        [.. Game.DemoStars, DemoTap],
        [1, 3, 4, 5],
        [0, 1, 5, 6],
        [1, 2, 3, 6],
        [0, 3, 4, 5],
    ];

    /// <summary>
    /// The number has to agree with the length of the rows in RightCards.
    /// </summary>
    private static readonly Line FindAll = new("There are four of them.", "Aparece cuatro veces.");

    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new("My rocket needs starlight to fly!", "¡Mi cohete funciona con luz de estrellas!");

    /// <summary>The question for one card would not do for four.</summary>
    protected override Round Adapted(Round round, int challenge) => round with { Question = round.Reminder };

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.HowToPlay = Patter.TapIt;
        var room = Bounds.Around(new Vector2(0.1f, -1.5f), new Vector2(10.7f, 4.9f));
        var places = Layout.Grid(4, room).Places(CardCount, 0);
        // The array fixes one set of seven objects, which all the rounds share; what changes from
        // round to round is what Deal offers on them.
        var cards = places.Select(at => Card(stage, at)).ToArray();
        // Dealing comes before the controller is made, because its optionSprites are the result.
        var words = stage.Each(round => Deal(round, cards));
        // The stars in starObject follow the same places as the cards, so one index means the same
        // star in both. Each sits a little up and to the right of its card.
        var game = stage.Controller(
            new Game
            {
                tutorialId = DemoTap,
                greenFrame = Star(isLit: true).Sprite,
                sparkleClip = Sounds.Sparkle,
                doScale = true,
                optionSprites = words,
                starObject =
                [
                    .. places.Select(at =>
                        stage.Prop(Controls.GoldStar, at + new Vector2(0.7f, 0.85f), size: 0.7f, order: 20).Unseen()
                    ),
                ],
            }
        );
        // The clouds belong to their round's group, unlike the cards, since each shows the picture
        // of that round's word.
        foreach (var round in stage.Rounds)
            stage
                .Prop(
                    Holders.Cloud.With(round.Lesson.Right[0].Picture).Fitted(4.6f, 3),
                    new Vector2(0, 2.7f),
                    parent: round.Group
                )
                .Animated(Motions.Bob);
        stage.Every(round => round.Question.Speech).Say(FindAll);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectOption);
        stage.PointsOutAfterHint(game.WiggleOptions);
        foreach (var round in stage.Rounds)
        {
            // Input is opened before the line is spoken, so the child need not wait for its end to
            // tap the next star.
            round.Special.Speech.Signal(game.AcceptOptionInput).Say(Patter.MoreToFind);
            round.Special.End = game.CorrectAnswerFinished;
        }
        // Only the first round is worked through by the game: one step for each of DemoStars,
        // which leaves DemoTap as the last star to find.
        stage
            .Rounds[0]
            .WorksThrough(
                Game.DemoStars.Length,
                (steps, _, _) => steps.Signal(game.SparkleAndStarAppearanceForOpportunity1)
            );
        var rocket = stage.RocketAt(new Vector2(-5.35f, 0.1f), size: 1.5f);
        var flame = stage.Flame(rocket);
        // The flame is shown in the part of the timeline that follows a solved round, when the
        // rocket travels.
        stage.Every(round => round.Solved.Story).Show(flame);
        stage.Travels(rocket, new Vector2(-5.3f, 2.1f), Sounds.Rocket);
        stage
            .Ending.Before.Show(flame)
            .Sound(Sounds.Rocket)
            .Scale(rocket, 2, 1.2)
            .Move(rocket, new Vector2(0, 0.6f), seconds: 1.2);
        // The closing group shows each round's word on a lit star. The whole look is taken here,
        // star and word together, since no separate card lies beneath.
        stage.Reunites(
            Mounting
                .All(stage.Each(round => round.Lesson.Right[0].Picture), _ => Star(isLit: true))
                .Select(look => look.Whole),
            level: -3.6f,
            step: 2,
            size: 1.9f
        );
    }

    /// <summary>It gives light once its word has been found. It has room to turn among the others.</summary>
    private static Holder Star(bool isLit) =>
        new(
            (isLit ? Holders.Star.Sprite : Spacecraft.PaleStar).Fitted(StarSize, StarSize),
            Composed.Around(0, 11, 114, 60)
        );

    /// <summary>A star, whose parent shows the word.</summary>
    private static SceneObject Card(Stage stage, Vector2 at) =>
        stage
            .Prop(Star(isLit: false).Sprite, at, parent: stage.Prop(Choices.Gap, at, order: 11).Unseen())
            .Unseen()
            .AsOption();

    /// <summary>
    /// Fills the shared cards for one round and returns the words they show. The row in RightCards
    /// is found by the round's index, so a further round needs a further row.
    /// </summary>
    private static OptionsSprites Deal(StagedRound round, SceneObject[] cards)
    {
        var (right, wrong) = (RightCards[round.Index], new Queue<Choice>(round.Lesson.Wrong));
        // Cards in the row all get the same right choice; the others take the wrong ones in order.
        // In round 2 the row is 1, 3, 4, 5, so cards 0, 2 and 6 use up three wrong choices. With
        // fewer than three in the lesson, Dequeue would throw.
        foreach (var (index, card) in cards.Index())
        {
            var isRight = right.Contains(index);
            // The star is set back to its pale look for each round, and both the word on the
            // parent and the star itself are named for fading, so that they go together.
            var data = round.Offer(card, isRight ? round.Lesson.Right[0] : wrong.Dequeue(), isRight).Data;
            (data.optionSprite, data.overrideFadingSprites) = (Star(isLit: false).Sprite, [card.Parent!, card]);
        }
        var other = round.Options.First(option => !option.IsRight).Object;
        // One turn for each right card, in the order of the row, pairing the tap that finds it
        // with a tap on a wrong card. The same wrong card serves in all of them, so round 2 has
        // four turns, for cards 1, 3, 4 and 5.
        round.Turns.AddRange(right.Select(index => new Turn(Move.Tap(cards[index]), Move.Tap(other))));
        // The pictures are mounted together, in the order in which the cards were offered. Only
        // the bare look is kept, because the star is drawn by the card itself and would otherwise
        // appear twice.
        var looks = Mounting.All([.. round.Options.Select(option => option.Choice.Picture)], _ => Star(isLit: false));
        return new([.. looks.Select(look => look.Bare)]);
    }
}
