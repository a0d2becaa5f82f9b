/*
 * Hands the one time in skipButtonUpTime to StoryButton as its NextTime.
 */
namespace Tembra.Games.Challenge.Game556;

/// <summary>Works once.</summary>
public sealed class Game_556_InteractionManager : StoryButton
{
    public required double skipButtonUpTime;

    protected override double NextTime => skipButtonUpTime;
}
