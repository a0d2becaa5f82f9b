namespace Tembra.Games.Mechanics.HandIn;

public static class HandInStaging
{
    /// <summary>Keeps a green button dim until there is something to hand in.</summary>
    public static SceneObject DimUntil(this SceneObject button, Func<bool> hasWork)
    {
        button.Add(new LitByWork { HasWork = hasWork });
        return button;
    }

    /// <summary>
    /// Says that the green button is lit, as it is in some games only once every place is filled. As long as it is, they
    /// remind the child of nothing else.
    /// </summary>
    public static Section ButtonPrompt(this StagedRound round)
    {
        var prompt = round.Section("press green", game => game.PromptFinished);
        prompt.Speech.Say(Patter.PressGreen);
        round.Prompt.Lead.GoTo(prompt, when: () => round.GreenButton() is { IsLit: true });
        return prompt;
    }
}
