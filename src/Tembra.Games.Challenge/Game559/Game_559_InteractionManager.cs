namespace Tembra.Games.Challenge.Game559;

/// <summary>Leads to the first of the game's two times, and after <see cref="IncreaseIndex"/> to the second.</summary>
public sealed class Game_559_InteractionManager : StoryButton
{
    public required Game_559_ChallengeController game_559_ChallengeController;

    private int step;

    protected override double NextTime => game_559_ChallengeController.timeArray[step];

    public void IncreaseIndex() => step = 1;
}
