namespace Tembra.Games.Challenge.Game548;

/// <summary>Leads to the first of the game's two times, and after <see cref="IncreaseIndex"/> to the second.</summary>
public sealed class Override_Game_548_InteractionManager : StoryButton
{
    public required Override_Game_548_ChallengeController Game_548_ChallengeController;

    private int step;

    protected override double NextTime => Game_548_ChallengeController.TimeArray[step];

    public void IncreaseIndex() => step = 1;
}
