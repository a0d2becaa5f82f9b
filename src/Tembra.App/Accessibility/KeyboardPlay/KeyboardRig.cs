namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// Makes a scene playable by keyboard. Call it last while building, when everything stands in its place.
/// </summary>
public static class KeyboardRig
{
    private static readonly Vector2 HintPlace = new(0.9f, 4.35f);

    /// <summary>Lays out a focus graph for each stage, with the scene's stop sign and figures in all of them.</summary>
    /// <param name="stages">The things of each stage. One without a tag becomes an extra option.</param>
    public static T Add<T>(T manager, IReadOnlyList<Sprite> hints, params IEnumerable<IEnumerable<SceneObject>> stages)
        where T : KeyboardAccessibilityManagerGenericScript
    {
        var root = new SceneObject("Keyboard Play");
        root.Add(new InputManager());
        manager.touchAreaPannel = HintPanel(root, hints);

        // A parent of its own, which a drawing game's manager switches off.
        return new SceneObject("Keyboard Manager", new SceneObject("Keys", root)).Add(
            WithGraphs(manager, manager.spriteBorder, stages)
        );
    }

    /// <summary>Only the tags, frames and graphs, for a manager that reads the keys itself.</summary>
    public static T WithGraphs<T>(T manager, SpriteBorder border, params IEnumerable<IEnumerable<SceneObject>> stages)
        where T : IterationScript
    {
        var fixtures = TagFixtures();
        manager.currentChallenge =
        [
            .. stages.Select(things => FocusGraph.FromPositions(things, fixtures, manager.MainRow)),
        ];
        foreach (var obj in manager.currentChallenge.SelectMany(graph => graph.Objects).Distinct())
        {
            if (obj.Tag == "")
                obj.Tag = FocusTags.ExtraOptionsOS;
            border.FrameAnything(obj);
        }
        return manager;
    }

    private static List<SceneObject> TagFixtures()
    {
        var stopSigns = World.FindAll<StopButtonController>().Select(sign => (sign.Owner, Tag: FocusTags.StopButton));
        var figures = World
            .FindAll<StageCharacter>(includeInactive: true)
            .Where(figure => figure.Get<HitArea>() is not null)
            .Select(figure => (figure.Owner, Tag: figure is HostController ? FocusTags.Host : FocusTags.Avatar));
        List<(SceneObject Owner, string Tag)> fixtures = [.. stopSigns, .. figures];
        foreach (var (obj, tag) in fixtures.Where(fixture => fixture.Owner.Tag == ""))
            obj.Tag = tag;
        return fixtures.ConvertAll(fixture => fixture.Owner);
    }

    private static SceneObject HintPanel(SceneObject parent, IReadOnlyList<Sprite> hints)
    {
        var panel = new SceneObject("Keyboard Mode", parent) { Active = false, ScreenSpace = true };
        var popUp = new SceneObject("Key Hint", panel) { Position = HintPlace }.Add(
            new SpriteRenderer { SortingLayer = SortingLayer.UI }
        );
        panel.Add(new AccessibilityPopUpHandler { targetPopUp = popUp, spriteData = hints });
        return panel;
    }
}
