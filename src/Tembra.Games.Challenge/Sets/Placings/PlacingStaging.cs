namespace Tembra.Games.Challenge.Sets.Placings;

public static class PlacingStaging
{
    /// <summary>
    /// Opens every round's special section by clearing the question away and bringing in the things to place. The
    /// sections that are returned follow the last placing, by round.
    /// </summary>
    public static Section[] PlacesAfterEachRound(this Stage stage, SceneObject things)
    {
        Fixtures.SharedRewards();
        stage.Rules.isSpecialAnimAfterChallenge = true;
        things.Hidden();
        return stage.Each(round =>
        {
            round
                .Special.Before.Hide(round.Group)
                .Signal(() => stage.Game.FadeAllOptions(0.3), "clear the options")
                .Wait(0.3)
                .Show(things)
                .Play(things, Motions.PopIn);
            round.Special.End = () => stage.Game.PauseTimeline();
            return round.Section("all placed", game => game.SpecialAnimationFinished);
        });
    }
}
