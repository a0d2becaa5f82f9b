/*
 * Stages three rounds of loading crates in counting order, the first two onto one barge and the
 * third onto another. Load builds a barge with its sockets, loose crates and turns, and returns
 * the row by which the controller judges each drop. Build then gives both rows to the controller
 * and scripts the sailing: the first barge leaves after round 2, the second arrives before round
 * 3, and both meet at sea for the ending. Moves in a chain run side by side, so a Wait of SailTime
 * follows wherever the next step needs the barges to have arrived.
 */
namespace Tembra.Games.Guided.Game218;

/// <summary>
/// At the harbour, the child loads numbered crates onto two barges in counting order, and each sails off when full.
/// </summary>
public sealed class Game218Scene()
    : GuidedScene(218, Setting.Harbour.Without("lighthouse", "sailboat"), new OrderNumerals(level: 2))
{
    private const int PerRound = 3;
    private const float Size = 1.4f;
    private const double SailTime = 1.8;

    private static readonly Vector2 Berth = new(-0.4f, 0.6f);
    private static readonly Vector2 Offshore = new(15, 0);

    // Side by side, so that their numbers can be read on from one to the other.
    private static readonly Vector2 FirstAtSea = new(-2.6f, 0.6f);
    private static readonly Vector2 SecondAtSea = new(2.2f, 0.6f);

    /// <summary>How much smaller a barge looks out there.</summary>
    private const float AtSea = 0.6f;

    /// <summary>By round, and then by crate.</summary>
    private static readonly float[][] Scattered =
    [
        [0, 3, -3],
        [3, -3, 0],
        [0, -3, 3],
    ];

    public override Sprite Icon => Pictures.Ship;

    protected override Line Story =>
        new(
            "The boats cannot sail until their boxes are in order!",
            "¡Los barcos no salen hasta que las cajas estén en orden!"
        );

    protected override int RoundCount => Scattered.Length;

    /// <summary>
    /// The first number must be 1, 4 or 7 for challenges 1, 2 and 3, so that each round goes on
    /// counting where the last one stopped.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        (int)round.Right[0].Value == PerRound * (challenge - 1) + 1;

    protected override void Build(Stage stage)
    {
        (stage.Rules.gameType, stage.HowToPlay) = (
            GameCategory.DragDrop,
            new("Drag the boxes onto the boat, in order.", "Arrastra las cajas al barco, en orden.")
        );
        (stage.Rules.isFirstOppTutorial, stage.Key.RecordsThirdMistake) = (false, false);
        // A crate refused now is still needed for its own socket later, so it must not fade.
        stage.Effects.shouldWrongAnswerFade = false;
        var (first, firstRow) = Load(stage, Hue.Red, [stage.Rounds[0], stage.Rounds[1]]);
        var (second, secondRow) = Load(stage, Hue.Blue, [stage.Rounds[2]]);
        // Load places the sockets around Berth, so the barge is built there and only then moved
        // out, taking its sockets along as children. Round 3's question brings it back.
        second.Position += Offshore;
        var game = stage.Controller(
            new GP_Game_218ChallengeController
            {
                opportunityTwoOptions = firstRow,
                opportunityThreeOptions = secondRow,
                socketAudio = Sounds.Thud,
            }
        );
        stage.Rules.tutorialHandObject = DemoHand.Repeating(stage.Rounds[0].Turns[0].Right);
        // A single drop plays only the thud of socketAudio, so the sound for a right answer is
        // added here, once for each finished round.
        stage.Every(round => round.Correct.Before).Signal(game.PlayCorrectAnswerAudio);
        stage.Rounds[2].Question.Before.Move(second, Berth, SailTime).Wait(SailTime);
        // The first barge left on the left side, hidden and with its crates switched off. It is
        // set at x = -2.6 - 15 = -17.6, shrunk and given its crates back before it is shown, so
        // that none of this is seen.
        stage
            .Ending.Before.Signal(
                () =>
                {
                    (first.Position, first.Scale) = (FirstAtSea - Offshore, new Vector2(AtSea));
                    Array.ForEach(firstRow.options, crate => crate.Active = true);
                },
                "the first barge comes round"
            )
            .Show(first)
            .Sound(Sounds.ShipHorn)
            .Move(first, FirstAtSea, SailTime)
            .Move(second, SecondAtSea, SailTime)
            .Scale(second, AtSea, SailTime)
            .Wait(SailTime);
        // HideOptions works on the row of the current challenge, so it has to run before challenge
        // 3 starts, or it would hide the second barge's crates.
        stage
            .Rounds[1]
            .Solved.After.Sound(Sounds.ShipHorn)
            .Move(first, Berth - Offshore, SailTime)
            .Wait(SailTime)
            .Signal(game.HideOptions)
            .Hide(first);
        stage
            .Ending.After.Sound(Sounds.ShipHorn)
            .Move(first, FirstAtSea - Offshore, SailTime)
            .Move(second, SecondAtSea - Offshore, SailTime)
            .Wait(SailTime);
    }

    /// <summary>
    /// A barge with a layer of sockets for the crates of each round, outlined once it is that round's turn.
    /// </summary>
    private static (SceneObject Barge, OptionsContainer Row) Load(Stage stage, Hue hue, StagedRound[] rounds)
    {
        const float Length = PerRound * Size + 1.9f;
        var barge = stage.DropZone(Berth, Ships.Barge(hue, Length), Length);
        List<(SceneObject Placed, SceneObject Loose, SpriteRenderer Outline)> row = [];
        foreach (var round in rounds)
        {
            foreach (var (number, x) in round.Lesson.Right.Zip(Scattered[round.Index]))
            {
                // The row grows over all the rounds of a barge, so its count gives both column and
                // layer. Crate 0 lies at x offset -1.4 and height 0.55; crate 3 starts the second
                // layer at -1.4 and 0.55 + 1.4 = 1.95.
                var (look, socket) = (
                    Holders.Crate.With(number.Picture),
                    Berth
                        + new Vector2(
                            Size * (row.Count % PerRound - (PerRound - 1) / 2f),
                            0.55f + Size * (row.Count / PerRound)
                        )
                );
                var (placed, loose) = (
                    stage.Prop(look, socket, Size, barge, order: 1).Hidden(),
                    stage.Prop(look, new Vector2(x, -2.3f), size: 1.9f, round.Group).Unseen().AsOption()
                );
                // Each crate is offered as right, because the controller judges the drop itself by
                // name, order and place.
                round.Offer(loose, number, isRight: true).DropsOn([barge], barge, placed, round.FailedPrompt);
                var outline = stage.Prop(stage.Furniture.Slot(), socket, Size, barge);
                row.Add((placed, loose, outline.Picture()));
                if (round != rounds[0])
                    round.Question.Before.Show(outline.Hidden());
            }
            round.FailedPrompt.Speech.Clear().Say(Patter.TryAgain + round.Lesson.Reminder);
            var sockets = row.TakeLast(PerRound).ToList();
            // The wrong move brings the next crate to this socket, which the controller refuses
            // because that crate's own socket is neither first nor nearest. The last crate has no
            // next one: ElementAtOrDefault gives an empty tuple, whose null Loose leads to a turn
            // without a wrong move.
            foreach (var (index, socket) in sockets.Index())
                round.Turns.Add(
                    new Turn(
                        Load(socket.Loose, socket.Placed),
                        sockets.ElementAtOrDefault(index + 1).Loose is { } next ? Load(next, socket.Placed) : null
                    )
                );
        }
        return (
            barge,
            new(
                [.. row.Select(crate => crate.Placed)],
                [.. row.Select(crate => crate.Loose)],
                [.. row.Select(crate => crate.Outline)]
            )
        );

        Move Load(SceneObject crate, SceneObject socket) => Move.Drag(crate, socket) with { Onto = barge };
    }
}
