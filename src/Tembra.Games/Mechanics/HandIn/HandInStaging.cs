namespace Tembra.Games.Mechanics.HandIn;

public static class HandInStaging
{
    /// <summary>A section that reminds the child of the green button.</summary>
    public static Section ButtonPrompt(this StagedRound round)
    {
        var prompt = round.Section("press green", game => game.PromptFinished);
        prompt.Speech.Say(Patter.PressGreen);
        return prompt;
    }
}
