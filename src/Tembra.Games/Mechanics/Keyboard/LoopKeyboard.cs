namespace Tembra.Games.Mechanics;

/// <summary>
/// The keyboard of a game whose things come, go and travel: it looks at the stage anew at every arrow key.
/// </summary>
internal sealed class LoopKeyboard(LoopGameController game) : StageKeyboard
{
    protected override void Move(Func<SceneObject?> inGame, Func<SceneObject?> inSettings)
    {
        var things = World
            .FindAll<IKeyboardTarget>()
            .Select(target => ((Component)target).Owner)
            .Where(thing => thing.Scene == Owner.Scene && thing.Get<Collider>() is not null)
            .Where(thing => thing.Tag is "" or FocusTags.ExtraOptionsOS)
            .ToList();
        foreach (var thing in things)
        {
            thing.Tag = FocusTags.ExtraOptionsOS;
            spriteBorder.FrameAnything(thing);
        }
        LayOutGraph(things.Concat(Graph.Objects.Where(thing => thing.IsAlive() && !IsOption(thing))));
        base.Move(inGame, inSettings);
    }

    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj) || (!game.readyForAnswer && game.Answers.Contains(obj));
}
