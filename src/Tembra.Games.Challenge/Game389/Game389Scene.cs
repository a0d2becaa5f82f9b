/*
 * Builds five rounds in which eye cards and mouth cards are dragged onto a flower with a blank
 * face. Build lays out the flower and a rim that is the drop target, deals the cards of each
 * round, and hands those same cards to the controller in arrays that run in round order. After
 * that it ties moments of each round's timeline to the controller's methods, which do the judging.
 * Rounds 1 to 4 ask for a given feeling; round 5 accepts every card. Challenge and round numbers
 * start at 1, while the tables here are read from 0.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game389.Game389_ChallenegeController;

namespace Tembra.Games.Challenge.Game389;

/// <summary>
/// In the meadow, the child gives a big flower the eyes and mouth for a feeling, and at last for their own.
/// </summary>
public sealed class Game389Scene() : ChallengeScene(389, Setting.Meadow, new Feelings(level: 4))
{
    private const float CardWidth = 2.2f;
    private const float CardsApart = 4.1f;
    private const float CardsLevel = 0.4f;
    private static readonly Vector2 Middle = new(0, 1);
    private static readonly Ink Skin = 0xFFF0B8;
    /// <summary>
    /// Read as challenge - 1, so it covers challenges 1 to 4. It must keep the order of Wanted: the
    /// feeling asked for here is the one whose eyes and mouth count as right there.
    /// </summary>
    private static readonly Thing[] Asked =
    [
        Pictures.HappyFace,
        Pictures.SadFace,
        Pictures.TiredFace,
        Pictures.AngryFace,
    ];

    /// <summary>
    /// By round: the moods whose eyes and whose mouths are on offer, from the top. In the first four,
    /// <see cref="Wanted"/> says which is right, and with none of the others do its own eyes or mouth show it too.
    /// </summary>
    private static readonly (int[] Eyes, int[] Mouths)[] Offered =
    [
        ([1, 0, 2], [0, 3, 1]),
        ([1, 2, 0], [3, 0, 1]),
        ([3, 2, 4], [2, 4, 1]),
        ([2, 0, 3], [0, 3, 2]),
        ([0, 1, 3], [0, 1, 3]),
    ];
    /// <summary>
    /// Indexes into TreeMood.All for the first four rounds. Each must appear among both the eyes
    /// and the mouths of its round in Offered, or that round has no right pair and MakeRightFace
    /// finds an empty array. Round 3, for example, wants 4, which is the third of its eyes and the
    /// second of its mouths.
    /// </summary>
    private static readonly int[] Wanted = [0, 1, 4, 2];

    /// <summary>Its pivot is the middle of its face.</summary>
    private static readonly Sprite Flower = Drawn.Sprite(
        "flower without a face",
        s =>
        {
            s.Shadow(0, 376, 90);
            s.Bold(Box(-11, 150, 22, 228, 8) + Leaf(0, 340, 130, -30).Paired, new Ink(Palette.Green), 5);
            // Twelve petals, one at every 30 degrees. The face is drawn after them so that it
            // covers their inner ends.
            for (var degrees = 0; degrees < 360; degrees += 30)
                s.Put(petal => petal.Bold(Oval(0, -160, 42, 50), new Ink(Palette.Pink), 6), 0, 0, degrees: degrees);
            s.Bold(Disc(0, 0, 160), Skin, 0);
        }
    );

    public override Sprite Icon => Pictures.Daisy;

    protected override Line Story =>
        new("This flower can show how people feel!", "¡Esta flor puede mostrar cómo se siente la gente!");

    /// <summary>
    /// The test for the last challenge comes first because Asked has no fifth entry. In the others
    /// a round fits only if its first right answer is the feeling asked for, since the cards are
    /// chosen by round and not by the lesson.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge == OwnFaceChallenge || round.Right[0].Value.Equals(Asked[challenge - 1]);

    /// <summary>
    /// Challenges 1 to 4 keep the lesson's question and add an instruction to it. The last one
    /// replaces the question and the explanation, and Build later speaks that explanation as the
    /// praise.
    /// </summary>
    protected override Round Adapted(Round round, int challenge)
    {
        Line both = new("Choose the eyes and the mouth.", "Elige los ojos y la boca.");
        return challenge < OwnFaceChallenge
            ? round with
            {
                Question = round.Question + new Line("Show it on the flower.", "Muéstralo en la flor."),
                Hint = both,
                Reminder = Wording.Says(
                    $"Make {Asked[challenge - 1].English.A}.",
                    $"Forma {Asked[challenge - 1].Spanish.A}."
                ),
            }
            : round with
            {
                Question = new(
                    "How do you feel today? Give the flower a face like yours.",
                    "¿Cómo te sientes hoy? Ponle a la flor una cara como la tuya."
                ),
                Hint = both,
                Explanation = new("Thank you for showing me how you feel.", "Gracias por mostrarme cómo te sientes."),
            };
    }

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        (stage.Effects.isMouseOverEffect, stage.Key.ScoreWithMistakes) = (false, 20);
        stage.HowToPlay = new("Drag the eyes and the mouth onto the flower.", "Arrastra los ojos y la boca a la flor.");
        // The orders climb from the boards at -9 through the flower and the rim to the slots at
        // -6, so that each layer lies over the one before.
        stage.Prop(Flower, Middle, order: -8);
        foreach (var x in (float[])[-CardsApart, CardsApart])
            stage.Ending.Before.Hide(stage.Board(212, 500, new Vector2(x, CardsLevel), order: -9));
        var face = stage.Prop(
            Drawn.Sprite("rim of a face", s => s.Edge(Disc(0, 0, 156), new Ink(Palette.Orange), 10)),
            Middle,
            order: -7
        );
        // Starts at the value that Game389_CardFadeInOut returns to, so the rim looks the same
        // before the first card arrives as after one has left. That component works through
        // overlaps and therefore needs the collider added here.
        face.Picture().Alpha = Game389_CardFadeInOut.Faded;
        face.Add(new CircleCollider { Radius = 1.9f, TakesPointer = false });
        face.Add(new Game389_CardFadeInOut());

        // Eyes are dealt before mouths, so with three of each the options 0 to 2 are eyes and 3 to
        // 5 are mouths. The controller stores one home per option index, which is why its position
        // array is as long as both lists together.
        var cards = stage.Each(round =>
            (Eyes: Deal(stage, round, face, isEyes: true), Mouths: Deal(stage, round, face, isEyes: false))
        );
        var game = stage.Controller(
            new Game389_ChallenegeController
            {
                eyeLocation = Slot(0.68f),
                mouthLocation = Slot(-0.68f),
                hosteAvatar = stage.Cast.Host.Owner,
                rightOptions =
                [
                    .. cards.Select(all => new RightOptions(
                        Objects(all.Eyes),
                        Objects(all.Mouths),
                        new Vector2[all.Eyes.Count + all.Mouths.Count]
                    )),
                ],
                answerInfos =
                [
                    .. cards.Select(all => new AnswerInfo(
                        Objects(all.Eyes.FindAll(card => card.IsRight)),
                        Objects(all.Mouths.FindAll(card => card.IsRight))
                    )),
                ],
            }
        );
        // Little flowers with the faces that the child has made before join it on either side.
        foreach (var (side, moods) in Wanted.Chunk(2).Index())
            stage.Reunites(
                moods.Select(mood => Holders.Flower(Hue.Yellow).With(Face(TreeMood.All[mood]))),
                level: -3.8f,
                step: 1.5f,
                size: 2,
                middle: 6.4f * side - 3.2f
            );
        // The first opening of input in a round goes through acceptInteraction because that also
        // records the homes of the cards.
        stage.Every(round => round.Question.After).Signal(game.acceptInteraction);
        stage.Every(round => round.Prompt.Before).Signal(game.SetVariablesForPrompt);
        stage
            .Every(round => round.Correct.Before)
            .Signal(game.SetCelibrationAnimation)
            .Effect(Fx.FlowerBurst, Middle, 2);
        stage.Every(round => round.Correct.After).Wait(0.6).Signal(game.FadeCorrectAns);

        // No feeling of the child's own is right or wrong.
        stage.Rounds[^1].Correct.Speech.Clear().Say(stage.Rounds[^1].Lesson.Explanation);
        foreach (var (round, (eyes, mouths)) in stage.Rounds.Zip(cards))
        {
            round.StillToDo = _ => Patter.MoreToFind;
            // Only the first four rounds show the feeling that is asked for; the last has none to
            // show.
            if (round.Number < OwnFaceChallenge && round.Lesson.Told is { } told)
                stage.Standing(Cards.Picture(told, Hue.Orange), new Vector2(-1.95f, -3.8f), size: 1.6f, round.Group);
            var correction = round.Correction(Patter.TryAgain);
            // Set on every card, because the controller jumps to the time held by whichever card
            // completed the wrong pair.
            round.Options.ForEach(card => card.Data.overrideQuestionTimeOnTimeline = correction.Start);
            // The right pair is put on the face by a signal and stays for a moment before it
            // fades.
            round.Skip.Before.Wait(0.8).Signal(game.MakeRightFace).Wait(0.3);
            round.Skip.After.Wait(0.6).Signal(game.FadeCorrectAns).Wait(0.3);
            round.ShowsOwnAnswer = true;
            // Every round has a right card of both kinds, hence the null-forgiving marks. The
            // wrong alternative belongs to the second turn, as nothing is judged until both
            // features are on the face. In the last round no card is wrong, so that alternative is
            // null.
            round.Turns.Add(new Turn(OntoFace(eyes, right: true)!));
            round.Turns.Add(new Turn(OntoFace(mouths, right: true)!, OntoFace(mouths, right: false)));
        }

        Move? OntoFace(List<StagedOption> some, bool right) =>
            some.Find(card => card.IsRight == right) is { } card ? Move.Drag(card.Object, face) : null;

        SceneObject Slot(float height)
        {
            // The size is divided by Grown and the scale multiplies it back: 2 / 1.5 * 1.5 = 2. A
            // card's sprite that the controller puts into the slot in the last challenge is thus
            // shown at scale 1.5, just as the card itself was.
            var slot = stage.Prop(
                stage.Furniture.Slot(170, 96),
                Middle + Vector2.UnitY * height,
                size: 2 / Grown,
                order: -6
            );
            slot.Scale = new Vector2(Grown);
            return slot;
        }
    }

    private static SceneObject[] Objects(List<StagedOption> cards) => [.. cards.Select(card => card.Object)];

    /// <summary>A column of eyes on the left, or of mouths on the right.</summary>
    private static List<StagedOption> Deal(Stage stage, StagedRound round, SceneObject face, bool isEyes)
    {
        var isOwnFace = round.Number == OwnFaceChallenge;
        // Offered is read by the index from 0, unlike the number compared above.
        var moods = isEyes ? Offered[round.Index].Eyes : Offered[round.Index].Mouths;
        return
        [
            .. moods.Select(
                (mood, place) =>
                {
                    var picture = Card(isEyes ? TreeMood.All[mood].Eyes : TreeMood.All[mood].Mouth);
                    // Places 0, 1 and 2 give heights 2.4, 0.4 and -1.6. The holder marks the
                    // card's home: the controller resets a card by setting its local position to
                    // zero.
                    var holder = new SceneObject("Holder", round.Group)
                    {
                        Position = new Vector2(isEyes ? -CardsApart : CardsApart, CardsLevel + 2 * (1 - place)),
                    };
                    // Cards of the last round start smaller because they grow on the face: 0.72 *
                    // 2.2 is about 1.58, and 1.5 times that is about 2.38.
                    var card = stage
                        .Prop(picture, holder.Position, isOwnFace ? 0.72f * CardWidth : CardWidth, holder)
                        .AsOption(new Game389_InteractionManager())
                        .Unseen();
                    // The check for the last round also keeps Wanted from being read past its four
                    // entries.
                    var option = round.Offer(
                        card,
                        new Choice(mood, picture, Patter.TryAgain),
                        isOwnFace || mood == Wanted[round.Index]
                    );
                    // The controller looks a released card's collision up among these targets;
                    // anything but the face sends the card home.
                    option.Record.targetObjData = [new() { targetObject = face }];
                    return option;
                }
            ),
        ];
    }

    private static Sprite Card(Sprite feature) =>
        Put(
            Composed.Drawn("face card", 176, 106, s => s.Flat(Box(-84, -49, 168, 98, 30), Skin)),
            feature,
            scale: 1.05f,
            height: 0
        );

    private static Sprite Face(TreeMood mood)
    {
        var blank = Composed.Drawn("round face", 240, 240, s => s.Flat(Disc(0, 0, 118), Skin));
        return Put(Put(blank, mood.Eyes, scale: 1.3f, height: 0.5f), mood.Mouth, scale: 1.3f, height: -0.5f);
    }

    /// <summary>
    /// Subtracting the scaled centre of the painted area puts the paint itself at the given height,
    /// wherever the feature's pivot is. With a centre at 0.2, scale 1.3 and height 0.5, the
    /// vertical offset is 0.5 - 0.26 = 0.24.
    /// </summary>
    private static Sprite Put(Sprite ground, Sprite feature, float scale, float height) =>
        Mounting.Compose(ground, feature, scale, Vector2.UnitY * height - scale * feature.PaintedBounds.Center);
}
