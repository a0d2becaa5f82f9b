namespace Tembra.Games.Sets.Partners;

/// <summary>Who leads one of two partners to the other, instead of tapping each, has found both.</summary>
public sealed class LedToPartner(Stage stage) : Component
{
    public static void Allow(Stage stage)
    {
        foreach (
            var answer in stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object).Distinct()
        )
            answer.Add(new LedToPartner(stage));
    }

    protected override void OnRelease()
    {
        if (Pointer.IsTap || stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is not { } round)
            return;
        var pair = round.Options.FindAll(option => option.IsRight).ConvertAll(option => option.Object);
        if (pair.Remove(Owner) && pair.Find(Pulling.IsPulledOnto) is { } partner)
            Run(() => Meet(partner, round.Number));
    }

    private async Task Meet(SceneObject partner, int challenge)
    {
        Get<InteractionManager>()?.Tap();
        await Wait.Until(() => StaticGameValues.CanClickGameOptions);
        // If the partner had been found before, another pair is looked for by now.
        if (stage.Course.ChallengeId == challenge)
            partner.Get<InteractionManager>()?.Tap();
    }
}
