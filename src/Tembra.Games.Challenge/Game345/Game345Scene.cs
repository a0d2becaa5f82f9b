/*
 * Sets up counting rounds in which ladybugs are shown and the answer is a number of raised
 * fingers. Suits and Adapted sort out and reword the rounds, and Build connects one glove, the
 * hand-in button and the controller. The controller gets its right counts by round in
 * correct_answer, and the glove is made first because the button and the controller both use it.
 */
using Tembra.Games.Challenge.Sets.Fingers;

namespace Tembra.Games.Challenge.Game345;

/// <summary>In the meadow, the child counts ladybugs and answers with the fingers of a gardening glove.</summary>
public sealed class Game345Scene()
    : ChallengeScene(345, Setting.Meadow.Without("blossom tree"), new HowMany(level: 1, Pictures.Ladybug))
{
    private static readonly Line RaiseFingers = new(
        "Raise one finger for each ladybug.",
        "Levanta un dedo por cada catarina."
    );

    public override Sprite Icon => Pictures.Ladybug;

    protected override Line Story =>
        new("This glove helps us count the ladybugs!", "¡Este guante nos ayuda a contar las catarinas!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = round.Question + RaiseFingers,
        };

    /// <summary>
    /// A single glove gives the answer, so a round with more ladybugs than it has fingers is turned
    /// down.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => (int)round.Right[0].Value <= CountingHands.Fingers;

    protected override void Build(Stage stage)
    {
        var glove = new FingerSet(stage, () => new Game_345_OptionHandler()).WithHand(
            new Vector2(1.9f, -2.2f),
            Hue.Yellow,
            thumbSide: 1
        );
        stage.Subjects(new() { Area = Bounds.Around(new(-2.4f, 1.5f), new(4.8f, 3.8f)) });
        // hasWork asks the glove for its state, so the button follows the fingers and not the
        // round.
        var button = HandInOption.On(stage, isMarkedRight: false, hasWork: () => glove.IsRaised);
        var game = new Game_345_ChallengeControllerOverride
        {
            hand = glove,
            correct_answer = stage.Each(round => (int)round.Lesson.Right[0].Value),
        };
        glove.Write(game, button, _ => RaiseFingers, startsOver: true);
        // In round 1 the one finger that lights the button is the answer.
        stage.Key.ScoreWithMistakes = 20;
        stage.EndsWith(Kept.Question);
        // The button goes first, and then the whole hand opens for the wave.
        stage.Ending.Before.Hide(button.Parent!).Signal(() => game.Raise(CountingHands.Fingers), "wave goodbye");
        // Flowers stand 0.95 apart from the left, tulips at even indexes: index 0 at x = -4.5,
        // index 2 at x = -2.6.
        stage.Earns(
            round =>
                stage.Standing(
                    round.Index % 2 == 0 ? Pictures.Tulip : Pictures.Sunflower,
                    new Vector2(-4.5f + 0.95f * round.Index, -3.7f),
                    size: 1.1f
                ),
            Sounds.Pop
        );
    }
}
