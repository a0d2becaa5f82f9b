/*
 * Stages a matching game in which season cards are dragged to pictures on a poster, one picture in
 * most challenges and four in the two that MatchesAllFour picks. Adapted rewrites the lessons of
 * those two, and Build then lays out one set of cards and drop zones that the rounds share. Deal
 * ties them to each round's lesson and yields the data that the controller reads by challenge. A
 * season is a number from 0 to 3 throughout, serving as index into the cards, the year and the
 * naming times, so these lists must keep the same order.
 */
using Game = Tembra.Games.Challenge.Game576.Override_Game_576_ChallengeController;

namespace Tembra.Games.Challenge.Game576;

/// <summary>In the park, the child drags season cards onto the pictures that go with them.</summary>
public sealed class Game576Scene() : ChallengeScene(576, Setting.Park, new WhichSeason(level: 1))
{
    /// <summary>
    /// Boards, drop zones and the poster at the end all use this height, so they move together when
    /// it changes.
    /// </summary>
    private const float PosterLevel = 1.7f;
    /// <summary>
    /// Drop zones and the pictures fitted into them share this size.
    /// </summary>
    private const float PictureSize = 2.1f;

    /// <summary>The cards leave the poster's rim free, also while one of them stands out.</summary>
    private const int PosterHeight = 264;

    /// <summary>The season of each picture on the poster, in the two rounds that show all four.</summary>
    private static readonly int[][] Orders =
    [
        [2, 0, 3, 1],
        [1, 3, 0, 2],
    ];

    public override Sprite Icon => Pictures.FallLeaves;
    protected override Line Story =>
        new("The wind blew the seasons off our poster!", "¡El viento tiró las estaciones de nuestro cartel!");

    /// <summary>
    /// Other challenges keep their round as it is; the two with four pictures get a new question
    /// and a full set of pairs.
    /// </summary>
    protected override Round Adapted(Round round, int challenge)
    {
        if (!Game.MatchesAllFour(challenge))
            return round;
        // The remainder picks both the order and the variant of each sign: challenge 3 takes
        // Orders[1], which is 1, 3, 0, 2, and challenge 4 takes Orders[0].
        var (order, cards) = (Orders[challenge % 2], WhichSeason.SeasonCards(Language));
        // Shown and Right follow the same order, so equal positions form a pair. Deal and
        // HangUpTheYear rely on this. Wrong is empty because all four cards have a picture here.
        return round with
        {
            Question = new("Match each season with its picture.", "Une cada estación con su dibujo."),
            Explanation = Line.Join(order.Select(season => NameOf(SeasonOrder.Year[season]))),
            Shown = [.. order.Select(season => WhichSeason.Signs[season][challenge % 2].Sprite)],
            Right = [.. order.Select(season => cards[season])],
            Wrong = [],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The board widens with its pictures: one gives 196 + 36 = 232, and four give 820, the
        // width of the poster in HangUpTheYear.
        foreach (var round in stage.Rounds)
            stage.Board(
                round.Lesson.Shown.Count * 196 + 36,
                PosterHeight,
                new Vector2(0, PosterLevel),
                parent: round.Group,
                order: -9
            );
        var single = Zone(stage, new Vector2(0, PosterLevel));
        var four = Array.ConvertAll(Layout.Row(PosterLevel, width: 9.8f).Places(4, 0), at => Zone(stage, at));
        // Cards are made in the order of SeasonCards, and Deal finds them by season number, so
        // sorting or shuffling this array would pair the wrong cards.
        SceneObject[] cards =
        [
            .. WhichSeason
                .SeasonCards(Language)
                .Zip(Layout.Row(-2.75f).Places(4, 0), (season, at) => Card(stage, season, at)),
        ];
        // This section comes before the naming sections, since each of them may jump to it.
        var howTo = stage.Rounds[0].Section("how to carry", game => ((Game)game).SeasonNameFinished);
        howTo.Speech.Say(Patter.CarryIt);
        // The names are spoken in sections of the first round, but their start times go to all
        // rounds. CallSeasonName matches them to cards by index, so they stay in the order of the
        // year.
        double[] names = [.. SeasonOrder.Year.Select(season => Naming(stage.Rounds[0], season, howTo))];
        var game = stage.Controller(
            new Game
            {
                answerCard = single.Picture(),
                answersCard2_3 = [.. four.Select(zone => zone.Picture())],
                snapAudio = Sounds.Snap,
                answerOptionsData = stage.Each(round =>
                    Deal(stage, round, cards, Game.MatchesAllFour(round.Number) ? four : [single], names)
                ),
                answerOptionsCollider = [.. cards.Select(card => card.Require<Collider>())],
            }
        );
        stage.Keyboard = new Override_Game_576_KeyboardAccessibilityManagerGenericScript();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = Patter.DragIt;
        stage.Every(round => round.Question.Before).Signal(() => game.AnswerOptionFadeInOut(true), "show the pictures");
        HangUpTheYear(stage);
    }

    /// <summary>In the end, all four seasons are back on the poster, and what goes with each lies under it.</summary>
    private void HangUpTheYear(Stage stage)
    {
        stage.KeepsWhatFollows();
        var poster = new SceneObject("Poster of the year", stage.Play).Hidden();
        stage.Board(820, PosterHeight, new Vector2(0, PosterLevel), parent: poster, order: -9);
        // The same row width as for the four zones puts the cards where the pictures hung in the
        // rounds with four.
        foreach (
            var (season, at) in WhichSeason.SeasonCards(Language).Zip(Layout.Row(PosterLevel, width: 9.8f).Places(4, 0))
        )
            stage.Prop(season.Picture, at, size: 2.3f, poster);
        stage.Ending.Before.Show(poster).Sound(Sounds.Snap);
        // Pairs each right season with its sign across all rounds, keyed by season number. A
        // lookup gives an empty sequence for a season without signs, where a dictionary would
        // throw.
        var signs = stage
            .Rounds.SelectMany(round => round.Lesson.Right.Zip(round.Lesson.Shown))
            .ToLookup(pair => (int)pair.First.Value, pair => pair.Second.Fitted(1, 1));
        // The index in the year is the lookup key. A sign that came up in several rounds is shown
        // once, as names are compared.
        stage.Reunites(
            SeasonOrder.Year.Select((_, season) => Groups.Line([.. signs[season].DistinctBy(sign => sign.Name)])),
            level: -3.4f,
            step: 2.45f,
            size: 2.6f,
            isToScale: true
        );
    }

    private static SceneObject Zone(Stage stage, Vector2 at) => stage.DropZone(at, size: PictureSize).Unseen();

    private static SceneObject Card(Stage stage, Choice season, Vector2 at)
    {
        var card = stage.Prop(season.Picture, at, size: 2.3f).AsOption(new Override_Game_576_InteractionManager());
        // CallSeasonName recognises a tapped card by this name; season 0 becomes "Op_Card_1".
        card.Name = Game.CardName((int)season.Value);
        return card.Hidden();
    }

    /// <summary>
    /// Returns the start time to which the controller jumps when a card is tapped. After the name,
    /// the timeline goes on to the how-to section only if OnlyTaps holds, as on the second and
    /// fourth taps without an answer between them.
    /// </summary>
    private static double Naming(StagedRound round, SeasonOrder.Season season, Section howTo)
    {
        var section = round.Section(season.Name.English, game => ((Game)game).SeasonNameFinished);
        section.Speech.Say(NameOf(season));
        // The controller is looked up during play because it does not exist yet when these
        // sections are built.
        section.After.GoTo(howTo, when: () => World.Find<Game>()!.OnlyTaps);
        return section.Start;
    }

    private static Line NameOf(SeasonOrder.Season season) =>
        Wording.Says($"{season.Name.English}.", $"{season.Name.Spanish}.");

    private static AnswerOptionsData Deal(
        Stage stage,
        StagedRound round,
        SceneObject[] cards,
        SceneObject[] zones,
        double[] names
    )
    {
        var lesson = round.Lesson;
        // One labelled picture per zone, taken from the right answer at the same position, so
        // Right must hold at least as many seasons as there are zones.
        SceneObject[] matched = [.. zones.Select((zone, place) => Matched(stage, round, place, zone.Position))];
        foreach (var season in lesson.Right.Concat(lesson.Wrong).OrderBy(season => (int)season.Value))
        {
            // The position in Right is also the zone's index, and -1 marks a distractor. With
            // Right as 1, 3, 0, 2, season 3 belongs to zones[1].
            var (card, place) = (cards[(int)season.Value], lesson.Right.ToList().IndexOf(season));
            var option = round.Offer(card, season, isRight: place >= 0);
            // A distractor has no zone of its own and answers with its own feedback. A right card
            // dropped on another's zone gets a correction that names its season.
            if (place < 0)
                option.DropsOn(zones, own: null, placed: null, option.Feedback);
            else
                option.DropsOn(zones, zones[place], matched[place], round.Correction(season.Naming));
        }
        round.Correct.Speech.PicksOut(matched, lesson.Explanation);
        foreach (var (place, season) in lesson.Right.Index())
        {
            var card = cards[(int)season.Value];
            // The mistake to act out uses the first distractor if there is one. Otherwise the card
            // goes to the next zone, wrapping round: with four zones, place 3 goes to zone 0.
            var wrong = lesson.Wrong is [var other, ..]
                ? Move.Drag(cards[(int)other.Value], zones[0])
                : Move.Drag(card, zones[(place + 1) % zones.Length]);
            round.Turns.Add(new Turn(Move.Drag(card, zones[place]), wrong));
        }
        // The pictures start out gray; the season's hue and name come with the labelled version
        // from Matched.
        return new(
            [.. zones.Select(zone => zone.Picture())],
            names,
            [.. lesson.Shown.Select(sign => Cards.Picture(sign, Hue.Gray).Fitted(PictureSize, PictureSize))]
        );
    }

    /// <summary>A picture in its season's colour, with that season's name under it.</summary>
    private static SceneObject Matched(Stage stage, StagedRound round, int place, Vector2 at)
    {
        var season = SeasonOrder.Year[(int)round.Lesson.Right[place].Value];
        return stage
            .Prop(
                Cards.Labelled(round.Lesson.Shown[place], season.Name[stage.Language], season.Hue),
                at,
                size: 2.4f,
                round.Group,
                order: 5
            )
            .Hidden();
    }
}
