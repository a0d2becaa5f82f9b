/*
 * Stages a tidying game in which toys dragged to a shelf fill it from place to place. Reserve
 * prepares a hidden toy, a slot mark and a drop position for each right option, and the controller
 * shows the hidden toy when its option lands. Challenge 3 asks for two toys, by way of Adapted,
 * and ends in a dance of the toys tidied so far. The list of tidied toys also counts the places
 * taken.
 */
namespace Tembra.Games.Challenge.Game162;

/// <summary>
/// In the playroom, the child puts the toys that are named back on their shelf, the only one there. Halfway through, they
/// dance.
/// </summary>
public sealed class Game162Scene()
    : ChallengeScene(162, Setting.Playroom.Without("shelf"), new PictureWords(level: 3, Toys))
{
    private const float OnShelf = 1.3f;

    /// <summary>From the middle of the board behind it down to the shelf.</summary>
    private const float ShelfDepth = 0.72f;

    private static readonly Thing[] Toys =
    [
        Pictures.TeddyBear,
        Pictures.Drum,
        Pictures.Kite,
        Pictures.Doll,
        Pictures.Rocket.With(Pictures.Rocket.Sprite.Turned(-45, 112, 166)),
        Pictures.Robot.With(Actor.Robot.Portrait.Fitted(1.6f, 1.6f)),
        Pictures.Guitar,
        Pictures.Skateboard.With(Pictures.Skateboard.Sprite.Turned(20, 168, 72)),
        Pictures.Maracas,
        Pictures.Xylophone,
    ];

    /// <summary>The toy that is asked for beside another, in the challenge that has two.</summary>
    private static readonly Thing Extra = Pictures.Ball;
    private static readonly Vector2 Shelf = new(0, 1.9f);

    protected override Line Story => new("It is time to tidy up the toys!", "¡Es hora de guardar los juguetes!");

    protected override Round Adapted(Round round, int challenge)
    {
        // Only the special challenge gets a second right toy; its question, hint, reminder and
        // explanation are rewritten to name or count both.
        if (challenge != G162_ChallengeController.SpecialChallenge)
            return round;
        var toy = (Thing)round.Right[0].Value;
        var both = new Line($"{toy.English.The} and {Extra.English.The}", $"{toy.Spanish.The} y {Extra.Spanish.The}");
        var find = new Line($"Find {both.English}.", $"Busca {both.Spanish}.");
        return round with
        {
            Question = find,
            Hint = new("There are two toys to find.", "Hay que encontrar dos juguetes."),
            Reminder = find,
            Explanation = new($"Here are {both.English}.", $"Aquí están {both.Spanish}."),
            Right = [round.Right[0], Choices.Of(Extra)],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.Rules.timeoutType = TimeoutCategory.AutoComplete;
        // Fading is left to the controller, whose FadeWrongOptions is signalled before the correct
        // feedback further down.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.HowToPlay = new Line("Drag it onto the shelf.", "Arrastra tu respuesta al estante.");
        stage.Board(780, 150, Shelf, order: -9);
        stage.Shelf(820, Shelf - Vector2.UnitY * ShelfDepth, order: -8);

        // The whole shelf takes a toy, which then flies to the zone's own point: the next free place.
        var zone = new SceneObject("Shelf", stage.Play) { Position = Shelf };
        var reach = zone.Add(new BoxCollider { Size = new(10, 2.4f), TakesPointer = false });
        // RightAt fixes the right option's place in the special round alone, because the
        // controller looks up options there by fixed index. Null leaves the other rounds free.
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(2.1f),
                Layout = Layout.Ground(y: -3.2f, width: 9.6f),
                Children = [],
                DropOn = [zone],
                LeavesPicture = false,
                FreshEachRound = true,
                RightAt = round => round == G162_ChallengeController.SpecialChallenge ? 0 : null,
            }
        );

        // One place more than there are rounds, since the special round fills two.
        var places = Layout.Row(Shelf.Y, width: 9.4f).Places(stage.Rounds.Count + 1, 0);
        List<SceneObject> tidied = [];
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options.Where(option => option.IsRight))
            Reserve(round, option);
        var game = stage.Controller(new G162_ChallengeController());
        stage.Every(round => round.Correct.Before).Signal(game.FadeWrongOptions);

        // Rounds are indexed from zero, so challenge 3 is at index 2.
        stage.Rounds[G162_ChallengeController.SpecialChallenge - 1].StillToDo = _ => Patter.MoreToFind;
        var show = stage.Rounds[G162_ChallengeController.SpecialChallenge - 1].Special;
        show.Speech.Say(new("Look! The toys are happy to be home.", "¡Mira! Los juguetes están felices en su lugar."));
        // Rounds 1 and 2 bring one toy each and round 3 brings two, so 3 + 1 = 4 toys dance, 0.45
        // apart, to the counts 1 to 4.
        foreach (var (place, toy) in tidied.Take(G162_ChallengeController.SpecialChallenge + 1).Index())
            show.After.Play(toy, Motions.Hop).Sound(Sounds.Count(place + 1)).Wait(0.45);

        void Reserve(StagedRound round, StagedOption option)
        {
            // Read before the toy is added, so the count is the next free index. Rounds 1 and 2
            // get places 0 and 1, round 3 gets 2 and 3, and round 4 gets 4.
            var at = places[tidied.Count];
            tidied.Add(
                stage.Prop(option.Choice.Picture.OnItsFeet(), at with { Y = Shelf.Y - ShelfDepth }, OnShelf).Hidden()
            );
            (option.Record.targetObjData[0].spriteObject, option.Data.shouldStayVisible) = (tidied[^1], false);
            // The mark is drawn behind the toy's place, shown when the round is prepared and
            // hidden once the gap is filled.
            var mark = stage.Prop(stage.Furniture.Slot(), at, OnShelf + 0.1f, order: -3).Hidden();
            // Moving the zone would drag its collider along, so the offset cancels the move. With
            // the place 3 to the left, the offset is 3 to the right, and the collider still covers
            // the whole shelf.
            round.Prepare(() => (mark.Active, zone.Position, reach.Offset) = (true, at, Shelf - at));
            round.FillsGap(() => mark.Active = false);
            round.Solved.Speech.PicksOut([tidied[^1]], round.Lesson.Explanation);
        }
    }
}
