namespace Tembra.Games.Challenge.Game211;

/// <summary>
/// The stars in the jars are there to be counted. A child who carries one of them out has a star from the pouch in her
/// hand.
/// </summary>
public sealed class StarsFromJars : Component
{
    public required Bounds Jars { get; init; }
    public required Game_211_ChallengeController Game { get; init; }

    private bool isReaching;
    private SceneObject? star;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isReaching = Pointer.Target is null && Jars.Contains(Pointer.Position);
        if (star is not null && !StaticGameValues.CanClickGameOptions)
        {
            (star, isReaching) = (null, false);
            Game.PutStarAway();
        }
        if (isReaching && star is null && StaticGameValues.CanClickGameOptions && !Jars.Contains(Pointer.Position))
            star = Game.TakeStar(fromPouch: true, Pointer.Position);
        if (star is not null)
        {
            star.Position = Pointer.Position;
            StaticGameValues.StampTouch();
        }
        if (Pointer.IsDown)
            return;
        isReaching = false;
        if (star is null)
            return;
        star = null;
        Game.SetVariablesBeforeAnswerCheck();
        Game.CheckPouchObjectInteraction();
    }
}
