using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.Fingers;

/// <summary>
/// Big foam hands on stands, whose fingers fold. Both lists are in the order in which the fingers open.
/// </summary>
public sealed class FingerSet(Stage stage, Func<FingerHandler> handler)
{
    private const float ThumbAngle = 50;

    /// <summary>
    /// From the middle of a palm whose thumb is on the right, the root of each finger and its length.
    /// </summary>
    private static readonly (Vector2 Root, int Length)[] Digits =
    [
        (new(1.2f, 0.85f), 140),
        (new(0.4f, 0.9f), 156),
        (new(-0.4f, 0.9f), 142),
        (new(-1.2f, 0.85f), 112),
        (new(1.35f, -0.5f), 118),
    ];

    public readonly List<SceneObject> openFingers = [];
    public readonly List<SceneObject> closeFingers = [];

    /// <summary>All hands, to take them away together.</summary>
    public readonly SceneObject Hands = new("Hands", stage.Play);
    public readonly AudioClip handClose = Sounds.Clap;

    /// <summary>A finger closes, and a finger opens.</summary>
    public readonly AudioClip[] openCloseAudio = [Sounds.Snap, Sounds.Pop];

    /// <summary>Any finger is up.</summary>
    public bool IsRaised => openFingers.Exists(finger => finger.Active);

    /// <param name="thumbSide">1 for a thumb on the right, -1 for one on the left.</param>
    public FingerSet WithHand(Vector2 palm, Hue hue, int thumbSide)
    {
        var foam = new Ink(hue.Color).Light(0.25f);
        stage.Prop(Palm(hue, foam), palm, parent: Hands);
        foreach (var (index, (root, length)) in Digits.Index())
        {
            var (at, isThumb) = (palm + root * new Vector2(thumbSide, 1), index == Digits.Length - 1);
            var raised = Finger(
                $"{hue} raised finger {length}",
                Box(-29, -length, 58, length + 20, 29),
                foam,
                at,
                isOpen: true
            );
            var folded = Finger($"{hue} folded finger", Box(-29, -30, 58, 92, 29), foam.Dark(0.1f), at, isOpen: false);
            if (isThumb)
                (raised.Rotation, folded.Rotation) = (-thumbSide * ThumbAngle, -thumbSide * 80);
            openFingers.Add(raised.Hidden());
            closeFingers.Add(folded);
        }
        return this;
    }

    /// <summary>Adds the sections that free the fingers, and the turns.</summary>
    /// <param name="startsOver">Whether a mistake closes the hand.</param>
    public void Write(
        FingerController game,
        SceneObject greenButton,
        Func<StagedRound, Line> reminder,
        bool startsOver = false
    )
    {
        stage.Controller(game);
        stage.HowToPlay =
            new Line("Tap the fingers to raise them.", "Toca los dedos para levantarlos.") + Patter.PressGreen;
        var handIn = Move.Tap(greenButton);
        foreach (var round in stage.Rounds)
        {
            var wrong = round.Section("wrong answer", flow => flow.IncorrectAnswerFinished);
            wrong.Speech.Say(Patter.TryAgain + reminder(round));
            round.Right.Data.overrideQuestionTimeOnTimeline = wrong.Start;
            Steps.Together([round.Question.After, round.Prompt.After, wrong.After]).Signal(game.CanOpenFingers);
            round.Turns.AddRange(
                closeFingers
                    .Take(game.correct_answer[round.Index])
                    .Select(
                        (finger, index) =>
                            new Turn(Move.Tap(finger), index == 1 ? handIn : null) { WrongStartsOver = startsOver }
                    )
            );
            round.Turns.Add(new Turn(handIn));
        }
    }

    private static Sprite Palm(Hue hue, Ink foam) =>
        Drawn.Sprite(
            $"{hue} foam palm",
            s =>
            {
                s.Shadow(0, 128, 120);
                s.Bold(Box(-76, 60, 152, 54, 10), foam, 4);
                s.Bold(Box(-90, 96, 180, 32, 12), Ink.White, 4);
                s.Bold(Curve("M-128-50Q-128-80-98-80H98Q128-80 128-50V10Q120 84 60 88H-60Q-120 84-128 10Z"), foam, 8);
            }
        );

    private SceneObject Finger(string name, Form shape, Ink ink, Vector2 root, bool isOpen)
    {
        var finger = stage
            .Prop(Drawn.Sprite(name, s => s.Bold(shape, ink, 4)), root, parent: Hands, order: isOpen ? -1 : 1)
            .Touchable();
        finger.Add(handler()).isOpenPicture = isOpen;
        return finger;
    }
}
