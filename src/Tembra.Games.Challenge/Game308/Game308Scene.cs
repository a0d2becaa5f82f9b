/*
 * Runs a counting game in which the fingers of two hands are raised to match a number and then
 * handed in. Suits picks the rounds that ask for the fixed numbers, and Build replaces their
 * spoken questions and puts each number on the board. The finger set, the controller and the
 * hand-in option are then joined, and the intro and the ending raise fingers by themselves.
 */
using Tembra.Games.Challenge.Sets.Fingers;

namespace Tembra.Games.Challenge.Game308;

/// <summary>In the classroom, the child raises the fingers of two foam hands to show the number on the board.</summary>
public sealed class Game308Scene()
    : ChallengeScene(308, Setting.Classroom.Without("shelf"), new FingerCounting(level: 2))
{
    private const float PalmHeight = -2.45f;
    private static readonly Vector2 Board = new(0, 2.1f);

    /// <summary>
    /// One number for each challenge, in order. Challenges count from 1, so challenge 4 asks for
    /// Numbers[3], which is 7 again.
    /// </summary>
    private static readonly int[] Numbers = [6, 7, 8, 7, 9];

    protected override Line Story =>
        new(
            "One hand has five fingers. We can keep counting from there!",
            "Una mano tiene cinco dedos. ¡Desde ahí seguimos contando!"
        );

    protected override bool Suits(Round round, int challenge) => round.Right[0].Value.Equals(Numbers[challenge - 1]);

    protected override void Build(Stage stage)
    {
        // The numbers are indexed before duplicates go, so 6, 7, 8 and 9 keep the hues of indexes
        // 0, 1, 2 and 4.
        stage.Exhibits(
            Numbers.Index().DistinctBy(card => card.Item).Select(card => Cards.Numeral(card.Item, Hue.At(card.Index))),
            Board,
            step: 1.8f
        );
        var hands = new FingerSet(stage, () => new Game_308_Option_Handler())
            .WithHand(new Vector2(-3, PalmHeight), Hue.Orange, thumbSide: 1)
            .WithHand(new Vector2(3, PalmHeight), Hue.Green, thumbSide: -1);
        stage.OwnSubjects();
        foreach (var round in stage.Rounds)
        {
            var count = Wanted(round);
            var asking = Wording.Says(
                $"Show {Wording.English(count)} fingers.",
                $"Muestra {Wording.Spanish(count)} dedos."
            );
            // Clear drops the words already written, or both questions would be spoken.
            round.Question.Speech.Clear().Say(asking);
            round.Prompt.Speech.Clear().Say(asking + round.Lesson.Reminder);
            stage.Prop(Cards.Numeral(count, Hue.At(round.Index)), Board, size: 2.2f, round.Group);
        }
        var game = new Game_308_Challange_Controller_Override { hand = hands, correct_answer = stage.Each(Wanted) };
        // The hand-in option must not be marked right, as the controller accepts a marked option
        // whatever the fingers show. There is work to hand in once at least one finger is up.
        hands.Write(
            game,
            HandInOption.On(stage, isMarkedRight: false, hasWork: () => game.fingerCounter > 0),
            round => round.Lesson.Reminder
        );
        stage.Intro.Before.Signal(() => game.Raise(CountingHands.Fingers), "five fingers");
        stage.Intro.After.Signal(() => game.Raise(0), "fists again");
        stage.Ending.Before.Signal(() => game.Raise(Numbers[^1]), "keep the last number up");
    }

    private static int Wanted(StagedRound round) => (int)round.Lesson.Right[0].Value;
}
