namespace Tembra.Games.Mechanics.HandIn;

public static class HandInStaging
{
    /// <summary>Keeps a green button dim until there is something to hand in.</summary>
    public static SceneObject DimUntil(this SceneObject button, Func<bool> hasWork)
    {
        button.Add(new LitByWork { HasWork = hasWork });
        return button;
    }

    /// <summary>A section that reminds the child of the green button.</summary>
    public static Section ButtonPrompt(this StagedRound round)
    {
        var prompt = round.Section("press green", game => game.PromptFinished);
        prompt.Speech.Say(Patter.PressGreen);
        return prompt;
    }
}
