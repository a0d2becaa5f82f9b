/*
 * Stages one pond for the whole game: six ducks wait on pads, and each round asks for the biggest
 * one left. Sizes, Pads, ducks, guests and doors share one index, and the round's index picks the
 * right duck from it. Build offers the same duck objects in round after round, while the
 * controller removes those used up. The smallest duck is not asked for; the ending brings it home.
 */
using Tembra.Games.Sets.Ponds;

namespace Tembra.Games.Challenge.Game157;

/// <summary>On the pond, the child brings a whole family of ducks home, always the biggest that is left.</summary>
public sealed class Game157Scene() : ChallengeScene(157, Setting.Pond, new BigAndSmall(level: 2, Pictures.Duck))
{
    private static readonly Vector2 Home = new(0, -1.1f);

    /// <summary>
    /// Must run from biggest to smallest, because round n expects the duck at index n to be the
    /// biggest left.
    /// </summary>
    private static readonly float[] Sizes = [1.85f, 1.6f, 1.38f, 1.19f, 1.02f, 0.87f];

    // By size, where each duck waits.
    private static readonly Vector2[] Pads =
    [
        new(0.9f, -3.65f),
        new(-4.1f, -3.1f),
        new(4.25f, -3.05f),
        new(-0.9f, -3.65f),
        new(2.75f, -3.45f),
        new(-2.45f, -3.5f),
    ];
    private static readonly Line WhichOfThem = new(
        "Which duck on the lily pads is the biggest?",
        "Mira los patos sobre las hojas. ¿Cuál es el más grande?"
    );

    protected override Line Story =>
        new("The ducks are going home, the biggest first.", "Los patos se van a casa, primero el más grande.");

    protected override bool Suits(Round round, int challenge) => round.Question.English.Contains("biggest");

    /// <summary>One picture serves all the ducks, each in its own size.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        // Challenges count from one. By challenge 5 four of the six ducks are home, so the
        // question is about the last two.
        var asked =
            challenge == Sizes.Length - 1
                ? BigAndSmall.OfLastTwo(round, Pictures.Duck)
                : round with
                {
                    Question = WhichOfThem,
                };
        return asked with { Right = [.. asked.Right.Select(Plain)], Wrong = [.. asked.Wrong.Select(Plain)] };

        static Choice Plain(Choice duck) => duck with { Picture = Pictures.Duck };
    }

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_157_ChallengeController());
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.HowToPlay = new Line("Drag it to the open door.", "Arrástralo a la puerta abierta.");
        // Also for a child who has only tapped the right duck.
        stage.Every(round => round.Prompt.Speech).Say(stage.HowToPlay);
        var house = stage.Prop(DuckHouse.With(Sizes.Length), Home, order: -12).Touchable();
        house.Require<Collider>().TakesPointer = false;
        SceneObject[] ducks = [.. Sizes.Zip(Pads, (size, pad) => Waiting(stage, size, pad))];
        SceneObject[] guests = [.. Sizes.Select((size, door) => stage.DuckAtHome(size, Home, door, Sizes.Length))];

        foreach (var round in stage.Rounds)
        {
            var guest = guests[round.Index];
            var cover = stage.DropZone(guest.Position, DuckHouse.OpenDoor, DuckHouse.Entrance, guest);
            // False sorts before true, so the right duck comes first and the others keep their
            // order. For index 2 this gives 2, 0, 1, 3, 4, 5.
            foreach (var duck in ducks.OrderBy(duck => duck != ducks[round.Index]))
            {
                var isRight = duck == ducks[round.Index];
                var option = round.Offer(duck, isRight ? round.Lesson.Right[0] : round.Lesson.Wrong[0], isRight);
                option.DropsOn([cover], cover, placed: null, option.Feedback);
                // Whoever brings a duck to the house has brought it home, wherever its door is.
                var door = option.Record.targetObjData[0];
                // The house becomes a second target with the door's data. The door must stay
                // first, since the controller reads entry 0 to find where the duck lands.
                option.Record.targetObjData = [door, door with { targetObject = house }];
                // Wrong ducks are still needed in later rounds, so only the right one may vanish.
                option.Data.shouldStayVisible = !isRight;
            }
            round.Turns.Add(new Turn(Move.Drag(ducks[round.Index], cover), Move.Drag(ducks[^1], cover)));
            // Sets the round up without relying on the earlier ones having been played: index 2
            // switches ducks 0 and 1 off and its own guest on.
            round.Prepare(() =>
            {
                guest.Active = true;
                foreach (var duck in ducks[..round.Index])
                    duck.Active = false;
            });
            round.Solved.Before.Hide(ducks[round.Index]).Hide(cover);
            // The door shuts, since a duck that looked out would still be bigger than the biggest that is left.
            round.Solved.After.Hide(guest).Sound(Sounds.Quack);
        }
        // The last duck is made opaque before it flies to its door. The guests were hidden round
        // by round, so they are switched on again to look out together.
        stage
            .Ending.Before.Signal(() => ducks[^1].Picture().Alpha = 1, "bring the last duck")
            .Move(ducks[^1], guests[^1].Position, 0.8, hop: 1)
            .Wait(0.8)
            .Hide(ducks[^1])
            .Signal(() => Array.ForEach(guests, guest => guest.Active = true), "look out")
            .Sound(Sounds.Quack);
    }

    private static SceneObject Waiting(Stage stage, float size, Vector2 pad)
    {
        stage.Prop(WoodlandArt.LilyPad, pad + Vector2.UnitY * 0.1f, size: 1.35f, order: -4);
        // Raised by half its size, 0.925 for the biggest and 0.435 for the smallest, so that big
        // and small ducks stand on their leaves alike.
        return stage.Prop(Pictures.Duck, pad + Vector2.UnitY * size / 2, size).AsOption();
    }
}
