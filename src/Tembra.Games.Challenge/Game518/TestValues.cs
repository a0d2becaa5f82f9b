namespace Tembra.Games.Challenge.Game518;

/// <summary>One test's sections, five for the taps of each half, and its part of the graph.</summary>
/// <param name="eggsObject">The cracked eggs, in the order in which they join the graph.</param>
public sealed record TestValues(
    double test_1_StartTime,
    double test_2_StartTime,
    double testEndTime,
    double leftRepeatPromptTime,
    double rightRepeatPromptTime,
    double[] leftJumpTime,
    double[] rightJumpTime,
    SceneObject[] eggsObject,
    Sprite leftGraphObjectSprite,
    Sprite rightGraphObjectSprite
);
