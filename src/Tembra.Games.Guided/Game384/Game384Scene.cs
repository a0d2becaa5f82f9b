/*
 * Builds the mushroom glade, where each round is a door, a flower and a vase that share one
 * number. Suits keeps the right number of challenge n between 3n - 2 and 3n, so 1 to 3, then 4 to
 * 6, then 7 to 9. Dress makes everything a round needs and returns its script and its hidden,
 * already placed flower. Build dresses the rounds first, since the hand and the controller's lists
 * are made from the results. The controller plays from challenge 2 on, and the first round's swap
 * of flowers is written into the timeline.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.ThreeStages;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Guided.Game384.GP_Game_384ChallengeController;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game384;

/// <summary>
/// In the glade, the child opens the mushroom house with a number, picks its flower, and puts that into the vase with
/// as many dots.
/// </summary>
public sealed class Game384Scene() : GuidedScene(384, Setting.MushroomGlade, new NumeralNames(level: 2))
{
    private const int Houses = 3;
    private const float Step = 3.4f;
    private const float Doorstep = -1.2f;
    /// <summary>
    /// Doors are placed one unit above the foot of the houses.
    /// </summary>
    private const float DoorLevel = Doorstep + 1;
    private const float VaseLevel = -3.2f;
    private const float FlowerSize = 1.5f;

    /// <summary>How much is seen of the other doors once the right one is found.</summary>
    private const float Pale = 0.35f;
    private static readonly Thing[] Flowers = [Pictures.Tulip, Pictures.Sunflower, Pictures.Rose];

    private static readonly Holder Door = new(
        "mushroom door",
        124,
        168,
        Composed.Around(0, 6, 84, 104),
        s =>
        {
            s.Bold(Arch(0, 80, 116, 160), new Ink(Palette.Wood), 6);
            s.Flat(Box(-40, -44, 80, 100, 16), new Ink(Palette.Paper));
        }
    );

    public override Sprite Icon => Pictures.Tulip;
    protected override Line Story =>
        new("Flowers are hiding behind the little doors!", "¡Hay flores escondidas detrás de las puertitas!");
    /// <summary>
    /// One round for each flower, so Dress can use the round's index in Flowers directly.
    /// </summary>
    protected override int RoundCount => Flowers.Length;

    /// <summary>The numbers rise by threes, and a die must be able to show them all.</summary>
    protected override bool Suits(Round round, int challenge) =>
        ((int)round.Right[0].Value + 2) / 3 == challenge
        && round.Right.Concat(round.Wrong).Take(Houses).All(choice => choice.Value is > 0 and < 10);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        // The houses are shared by the rounds; only doors, signs, flowers and vases belong to a
        // round's group.
        foreach (var place in Enumerable.Range(0, Houses))
            stage.Prop(Buildings.MushroomHouse(Hue.At(place + 3)), new Vector2(Across(place), Doorstep), order: -8);
        var rounds = stage.Each(round => Dress(stage, round));
        stage.Reunites(
            round => Bouquets.InVase(Flowers[round.Index % Flowers.Length], (int)round.Lesson.Right[0].Value),
            level: -3.9f,
            step: 2.4f,
            size: 3.4f
        );
        stage.Reunites(stage.NumbersFound(hue => Cards.Blank(hue)), level: -4.7f, step: 2.4f, size: 0.75f);
        // The hand is placed by the right option of the hinted round, which exists only after
        // Dress has offered it.
        var hand = stage.Prop(
            Controls.PinkHand,
            stage.Rounds[GuidedController.HintedChallenge - 1].Right.Object.Position + new Vector2(0.55f, 0.15f),
            order: 40
        );
        // Both keys hold the scale at 0, so the hand can't be seen while this clip loops. HandIn
        // moves it by (0.2, -0.25) and back within each second.
        var away = new AnimationClip(HandOut, 1, ClipEnd.Loop).Scale("", (0, 0), (1, 0));
        hand.Animated(
            away,
            away,
            new AnimationClip(HandIn, 1, ClipEnd.Loop).Move("", (0, 0, 0), (0.5f, 0.2f, -0.25f), (1, 0, 0))
        ).Opacity = 0;
        // The hand starts with opacity 0 and is faded in only after the hinted round's question.
        stage.Rounds[GuidedController.HintedChallenge - 1].Question.After.Fade(hand, 1);
        // Both lists skip the first round, which is why the controller subtracts 2 from the
        // challenge's number.
        var game = stage.Controller(
            new GP_Game_384ChallengeController
            {
                AnswerPositionObjects = [.. rounds.Skip(1).Select(round => round.Placed)],
                OpportunityJumps =
                [
                    .. rounds
                        .Skip(1)
                        .Select(round => new OppOptions(round.Script.Jumps, round.Script.Corrections[1].Start)),
                ],
                TriumphAudio = Sounds.Magic,
                HandAnim = hand.Require<Animator>(),
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        // The controller's lists have no entry for the first round, so the timeline itself trades
        // the picked flower for the one in the vase.
        stage.Rounds[0].Correct.Before.Hide(stage.Rounds[0].Options[OptionBehindDoor].Object).Show(rounds[0].Placed);
    }

    /// <summary>
    /// Places 0, 1 and 2 give x = -3.4, 0 and 3.4, for houses, doors and vases alike.
    /// </summary>
    private static float Across(int place) => (place - 1) * Step;

    /// <summary>
    /// Offers the round's options, writes its three stages into the script and queues the door's
    /// movements. The order of the offers matters, because the controller and the moves below find
    /// options by index.
    /// </summary>
    private static (StageScript Script, SceneObject Placed) Dress(Stage stage, StagedRound round)
    {
        var (numbers, right) = (round.Mixed(Houses), round.Lesson.Right[0]);
        var (english, spanish) = (English((int)right.Value), Spanish((int)right.Value));
        var dots = MatchTheNumeral.CountedDots((int)right.Value);
        // One line for each stage, in the order of play: door, flower, vase.
        var script = new StageScript(
            stage,
            round,
            [
                new($"Tap the door with the number {english}.", $"Toca la puerta con el número {spanish}."),
                new("Tap the flower to pick it.", "Toca la flor para cortarla."),
                new Line("Drag the flower to a vase.", "Arrastra la flor a un florero.")
                    + Says(
                        $"Count the dots. Look for {dots.English}.",
                        $"Cuenta los puntos. Busca el que tiene {dots.Spanish}."
                    ),
            ]
        );
        // Doors and vases are both made in the order of numbers, so one index finds the door and
        // the vase of a number.
        var doors = numbers
            .Select(
                (number, place) => Option(Door.With(number.Picture), new Vector2(Across(place), DoorLevel), size: 2.1f)
            )
            .ToList();
        // The vases are shifted against the doors, so that no vase stands under the door with its
        // number. An odd round number shifts by 2, sending places 0, 1, 2 to 2, 0, 1; an even one
        // shifts by 1, sending them to 1, 2, 0.
        var vases = numbers
            .Select(
                (number, place) =>
                    stage.DropZone(
                        new Vector2(Across((place + round.Number % 2 + 1) % Houses), VaseLevel),
                        Kitchen.Vase.With(Groups.Dice((int)number.Value)),
                        size: 1.9f,
                        round.Group
                    )
            )
            .ToList();
        var (door, vase) = (doors[numbers.IndexOf(right)], vases[numbers.IndexOf(right)]);
        var sign = stage
            .Prop(
                Cards.Blank(Hue.Brown).With(right.Picture),
                door.Position + 1.52f * Vector2.UnitY,
                size: 0.85f,
                round.Group
            )
            .Hidden();
        // The flower is made at the right door, slightly below its middle, and its holder stays
        // hidden until the door has opened.
        var flower = Option(Flowers[round.Index], door.Position - Vector2.UnitY * 0.2f, FlowerSize);
        // This second flower is the one that stays in the vase. It has order -6, and it is hidden
        // until the drop has been accepted.
        var placed = stage
            .Prop(Flowers[round.Index], vase.Position + Vector2.UnitY * 1.05f, FlowerSize, round.Group, order: -6)
            .Hidden();
        // The door takes index 0 and the flower index 1, which is OptionBehindDoor. The flower is
        // offered as not right, because the controller marks it correct only when the door is
        // open. No placed object is given, since the controller shows it itself.
        round.Offer(door, right, isRight: true);
        round.Offer(flower, right, isRight: false).DropsOn(vases, vase, placed: null, script.Corrections[2]);
        // The other doors come last, so Options[^1] is a wrong door.
        foreach (var (other, number) in doors.Zip(numbers).Where(pair => pair.First != door))
            round.Offer(other, number, isRight: false);

        // This reads the options, so it must come after the offers. The wrong door serves as the
        // wrong move of both tapped stages.
        var (wrongDoor, wrongVase) = (
            Move.Tap(round.Options[^1].Object),
            Move.Drag(flower, vases.First(other => other != vase))
        );
        // Each stage gets its right and its wrong move. The last list names the option that is
        // right in each stage: the door, then the flower twice.
        script.Plays(
            stage,
            [new(Move.Tap(door), wrongDoor), new(Move.Tap(flower), wrongDoor), new(Move.Drag(flower, vase), wrongVase)],
            [0, OptionBehindDoor, OptionBehindDoor]
        );
        // The door's holder is squeezed to no width in 0.4 seconds and hidden after a wait of the
        // same length. Hidden() runs while this chain is built, so the flower's holder is out of
        // sight from the start, and Show reveals it together with the sign.
        script
            .Done[0]
            .Before.Sound(Sounds.Knock)
            .Signal(() => door.Parent!.ScaleTo(new Vector2(0, 1), 0.4), "open the door")
            .Wait(0.4)
            .Hide(door.Parent!)
            .Show(sign)
            .Show(flower.Parent!.Hidden())
            .Play(flower, Motions.PopIn);
        script.Done[1].Before.Sound(Sounds.Snap).Play(flower, Motions.Hop).Wait(0.7);

        // At last the door shuts, and its number is seen beside the dots.
        round
            .Solved.Before.Hide(sign)
            .Show(door.Parent!)
            .Signal(() => stage.Game.Fade(door, 1), "bring back the door")
            .Signal(() => stage.Game.FadeEach(doors.Where(other => other != door), Pale, 0.4), "shut the other doors")
            .Signal(() => door.Parent!.ScaleTo(Vector2.One, 0.4), "shut the door")
            .Wait(0.4);
        // Only the vase with the right number of dots stays beside the door.
        foreach (var other in vases.Where(other => other != vase))
            round.Solved.Before.Fade(other, 0);
        // The default praise is cleared first, or both would be spoken.
        round.Correct.Speech.Clear().Say(MatchTheNumeral.BothShow((int)right.Value));
        return (script, placed);

        // Each option gets a holder of its own at the same place. Doors are squeezed and hidden
        // through it, and the controller rocks it, while the option inside keeps its own scale.
        SceneObject Option(Sprite picture, Vector2 at, float size) =>
            stage
                .Prop(picture, at, size, new SceneObject("Holder", round.Group) { Position = at })
                .AsOption(new GP_Game_384InteractionManager());
    }
}
