namespace Tembra.Games.Sets.SaidAloud;

/// <summary>For games whose reminder bids the child say something.</summary>
public static class SayingStaging
{
    /// <summary>Whoever is reminded again may have said the answer aloud each time.</summary>
    public static void AsksForTap(this StagedRound round)
    {
        var (isReminded, tap) = (
            false,
            round.Section("say it by a tap", game => round.Prompt.End ?? game.PromptFinished)
        );
        tap.Speech.Say(Patter.TapIt);
        round.Prompt.After.GoTo(tap, when: () => isReminded).Signal(() => isReminded = true, "has been reminded");
    }
}
