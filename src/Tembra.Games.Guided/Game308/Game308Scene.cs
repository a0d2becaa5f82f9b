/*
 * Stages a game in which two hands show a number, and scripts when the numbers over and beside
 * them come and go. Build sets out the options and hands, makes the number renderers unseen and
 * hands them to the controller; WriteScript then ties the controller's methods to the steps of
 * each round. The controller chooses what to fade by challenge and by flag, so the script raises a
 * flag just before the signal that reads it. Challenge 1 numbers both hands as a matter of course,
 * while 2 and 3 keep the second hand's numbers for help and explanation.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game308;

/// <summary>
/// In the classroom, two hands on the board show a number, and the child counts on from five with less and less help.
/// </summary>
public sealed class Game308Scene() : GuidedScene(308, Setting.Classroom, new FingerCounting(level: 2))
{
    private const float BadgeSize = 0.55f;
    private const int MostFingers = 2 * CountingHands.Fingers;

    /// <summary>Beside a hand, away from the thumb, where its number hides none of it.</summary>
    private static readonly Vector2[] Besides = [new(-2.75f, 1.2f), new(2.75f, 1.2f)];
    private static readonly Vector2[] Hands = [new(-1.6f, 1.85f), new(1.6f, 1.85f)];
    private static readonly Vector2 Circle = Besides[0];
    /// <summary>
    /// Indexed by the number itself, so entry 6 is the badge for 6, and the highest index used is
    /// MostFingers.
    /// </summary>
    private static readonly Sprite[] Numbers = Badges.UpTo(MostFingers);
    private static readonly Sprite Ring = Drawn.Sprite(
        "green number circle",
        s => s.Edge(Disc(0, 0, 44), new Ink(Palette.Green), 8)
    );
    /// <summary>
    /// The turn is 0 at both ends of the second, so the loop repeats without a jump.
    /// </summary>
    private static readonly AnimationClip Rocking = new AnimationClip("rock", 1, ClipEnd.Loop).Rotate(
        "",
        (0, 0),
        (0.25f, 6),
        (0.75f, -6),
        (1, 0)
    );

    protected override Line Story =>
        new(
            "One hand has five fingers. We can keep counting from there!",
            "Una mano tiene cinco dedos. ¡Desde ahí seguimos contando!"
        );

    protected override int RoundCount => 3;

    /// <summary>Five stands in a ring beside the first hand, so it is no answer.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Wrong = [.. round.Wrong.Where(number => !number.Value.Equals(CountingHands.Fingers))],
        };

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.EndsWith(Kept.Question);
        // RightAt gives 2 - 1 = 1 for challenge 1 and 2 - 2 = 0 for challenge 2, which puts the
        // right answer where the controller rocks and straightens option 0. From challenge 3 on,
        // null names no place.
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Layout = Layout.Ground(y: -3.7f),
                Size = new(2.2f),
                FreshEachRound = true,
                RightAt = number => number < 3 ? 2 - number : null,
            }
        );
        stage.Reunites(stage.Found(), level: -3.5f, step: 2.2f);
        // Each hand hangs under its round's group, and Zip gives the first hand the left place and
        // the second the right one.
        foreach (var round in stage.Rounds)
        foreach (var (hand, place) in round.Lesson.Shown.Zip(Hands))
            stage.Prop(hand, place, parent: round.Group);
        var (first, second, third) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        var five = Cards.Numeral(CountingHands.Fingers).Fitted(0.8f, 0.8f);
        // The animator goes on the right option of the second round and starts disabled, so
        // nothing rocks until the controller hints in challenge 2.
        var game = stage.Controller(
            new GP_Game_308_ChallengeController
            {
                greenCircle = Unseen(stage.Prop(Ring, Circle)),
                noInCircles = [five, five],
                questionSpriteHolder = Unseen(stage.Prop(five, Circle)),
                question3SpriteHolder = Unseen(stage.Prop(five, Circle)),
                opp1LeftHandNos = OverFingers(first, 0),
                opp1RightHandNos = OverFingers(first, 1),
                opp2LeftHandNos = OverFingers(second, 0),
                opp2RightHandNos = OverFingers(second, 1),
                opp3RightHandNos = OverFingers(third, 1),
                opp2Numbers = OnPalms(second),
                opp3Numbers = OnPalms(third),
                sprite2ndoption = Amounts(second),
                sprite3rdoption = Amounts(third),
                // The fingers themselves are numbered, and more numbers would only confuse.
                guidingnos = [],
                rightAns = second.Right.Object.Add(
                    new Animator { States = new AnimationSet(Rocking), Enabled = false }
                ),
            }
        );
        // FadeInOptions does nothing in challenge 1, so WriteScript reveals the options of that
        // challenge with a signal of its own.
        stage.RevealOptions = game.FadeInOptions;
        WriteScript(stage, game);

        // The second hand counts on from the first: with hand = 1, its first finger gets 5 + 0 + 1
        // = 6, and three fingers get 6, 7 and 8. Its tips are mirrored to match the hand, and each
        // badge is placed relative to that hand's position.
        SpriteRenderer[] OverFingers(StagedRound round, int hand) =>
            [
                .. CountingHands
                    .Tips(round.Lesson.Quantities[hand].Count, mirrored: hand == 1)
                    .Select(
                        (tip, i) =>
                            Unseen(
                                stage.Prop(
                                    Numbers[hand * CountingHands.Fingers + i + 1],
                                    Hands[hand] + tip,
                                    BadgeSize,
                                    round.Group,
                                    order: 2
                                )
                            )
                    ),
            ];

        // These stand beside the hands, at the places in Besides, and the first shares its place
        // with the green circle. They hold a five only until FadeinCountingNos swaps in the amount
        // of each hand.
        SpriteRenderer[] OnPalms(StagedRound round) =>
            [.. Besides.Select(place => Unseen(stage.Prop(five, place, parent: round.Group, order: 2)))];
    }

    private static void WriteScript(Stage stage, GP_Game_308_ChallengeController game)
    {
        var (first, second, third) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        first
            .Question.Before.Signal(game.FadeInAllOptions)
            .Signal(() => game.FadeEach(game.opp1LeftHandNos, 1), "number the first hand");
        // In challenge 1 this signal fades in the second hand's numbers, so it has to come before
        // the loop that pulses them and counts aloud from six.
        first.Question.After.Say(first.Lesson.Reminder).Signal(game.FadeinCountingNos);
        foreach (var (index, number) in game.opp1RightHandNos.Index())
            first.Question.After.Play(number.Owner, Motions.Pulse).Say(Patter.Count(CountingHands.Fingers + index + 1));
        // The flags go up one after the other, so the first hand's numbers are told to fade before
        // the second's.
        FadeOut(first.Correct.After, on => game.Opp1LeftHand = on);
        FadeOut(first.Correct.After, on => game.Opp1RightHand = on);

        // One script serves both rounds because the two methods look at ChallengeId.
        // FadeinCountingNos must come first, as it sets the amounts that QuestionHandNosFadeIn
        // then shows.
        Steps
            .Together([second.Question.Before, third.Question.Before])
            .Signal(game.FadeinCountingNos)
            .Signal(game.QuestionHandNosFadeIn)
            .Wait(0.6);
        // The flag has to be up before the call, or FadeInOptions would fade in the circle and the
        // question number instead of the options.
        second.Question.Before.Signal(() => game.Opp2In = true).Signal(game.FadeInOptions);
        // This flag takes the numbers beside the hands away too, along with those over the first
        // hand's fingers.
        FadeOut(second.Correct.After, on => game.Opp2LeftHand = on);
        FadeOut(second.Correct.After, on => game.Opp2RightHand = on);

        third.Question.Before.Signal(() => game.Opp3In = true).Signal(game.FadeInOptions);
        CountOn(second, game.opp2RightHandNos, on => game.Opp2RightHand = on);
        CountOn(third, game.opp3RightHandNos, on => game.Opp3RightHand = on);
        stage.Ending.Before.Signal(game.ChangeMouthSprite);

        // Numbers on the second hand would give the answer away, so they come only as it is explained, or for a while
        // to help.
        void CountOn(StagedRound round, SpriteRenderer[] numbers, Action<bool> setPhase)
        {
            // Help means the feedback on each wrong option, plus the round's prompt.
            var helps = round.Options.Where(option => !option.IsRight).Select(option => option.Feedback).ToList();
            helps.Add(round.Prompt);
            Steps
                .Together([.. helps.Select(help => help.Before), round.Correct.Before, round.Skip.Before])
                .Signal(() => game.FadeEach(numbers, 1), "number the second hand");
            // Only help takes its numbers away again here, after one more second. After a right
            // answer, the script fades them in challenge 2, and the controller's OnChallengeEnding
            // does so in challenge 3.
            helps.ForEach(help => FadeOut(help.After.Wait(1), setPhase));
        }

        // Raising, fading and lowering form one unit: FadeOutNumbers reads the flags when it runs,
        // and a flag left up could decide a later call.
        void FadeOut(Steps steps, Action<bool> setPhase) =>
            steps.Signal(() => setPhase(true)).Signal(game.FadeOutNumbers).Signal(() => setPhase(false));
    }

    private static Sprite[] Amounts(StagedRound round) =>
        [.. round.Lesson.Quantities.Select(hand => Cards.Numeral(hand.Count).Fitted(0.8f, 0.8f))];

    /// <summary>
    /// Hides the object but returns its renderer, through which the controller can fade it in
    /// later.
    /// </summary>
    private static SpriteRenderer Unseen(SceneObject thing) => thing.Unseen().Picture();
}
