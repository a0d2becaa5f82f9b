namespace Tembra.Games.Challenge.Shared;

public static class TrailStaging
{
    /// <summary>A hidden trail with a glittering head, whose parent lies at a point.</summary>
    public static SceneObject Trail(this Stage stage, Vector2 from)
    {
        var trail = new SceneObject("Trail", new SceneObject("Trail's home", stage.Play) { Position = from }).Hidden();
        Fx.AddTrail(trail);
        Fx.Twinkle.CreateHidden(trail).Owner.Active = true;
        return trail;
    }
}
