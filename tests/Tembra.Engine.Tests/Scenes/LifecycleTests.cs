/*
 * Checks the order of lifecycle hooks, and how scenes, the game loop, parenting and cloning treat
 * the objects in their care. Most hook tests build watched objects inside Host.Load, whose
 * witnesses write to the shared diary, and then compare the diary with the expected order.
 * Checking the diary also empties it, while Diary.Clear drops the entries that a test does not
 * care about.
 */
namespace Tembra.Engine.Tests.Scenes;

public sealed class LifecycleTests : EngineTest
{
    [Fact]
    public void A_scene_is_created_whole_before_anything_starts_and_inactive_objects_wait()
    {
        SceneObject? late = null;
        Host.Load(() =>
        {
            // The parent is an argument and so is built first, which puts "a" ahead of "b". The
            // inactive child gets no hook at all yet, not even create.
            late = Watched("late", Watched("a"), active: false);
            Watched("b");
            AssertDiary("");
        });
        AssertDiary("a create, b create, a enable, b enable, a start, b start");

        // Activation runs create and enable at once, but start waits for the next frame.
        late!.Active = true;
        AssertDiary("late create, late enable");
        Host.Step();
        AssertDiary("late start");
    }

    [Fact]
    public void Loading_disables_everything_before_destroying_it_and_spares_what_is_kept()
    {
        SceneObject? gone = null;
        Host.Load(() =>
        {
            gone = Watched("a");
            Watched("b");
            Watched("kept").KeepAcrossLoads();
        });
        Diary.Clear();

        Host.Load(() => { });

        AssertDiary("a disable, b disable, a destroy, b destroy");
        // The variable still refers to the object; IsAlive tells that the object has been
        // destroyed.
        Assert.False(gone.IsAlive());
        Assert.True(World.FindByName("kept").IsAlive());
    }

    [Fact]
    public void An_added_scene_stands_beside_the_first_and_leaves_alone()
    {
        SceneLoader.Catalog.Add(SceneRecipe.Of("Extra", () => Watched("extra")));
        Host.Load(() => Watched("base"));
        // The catalogue entry is "Extra", so this also shows that scene names match whatever their
        // case. The scene is there after the next step, whereas Unload below takes effect at once.
        SceneLoader.Add("extra");
        Host.Step();
        Diary.Clear();

        SceneLoader.Unload("Extra");

        AssertDiary("extra disable, extra destroy");
        Assert.Equal(["base"], World.Objects().Select(thing => thing.Name));
    }

    [Fact]
    public void A_failing_hook_is_logged_and_the_frame_goes_on()
    {
        // Must come before the error: an error that was not announced fails the test.
        Host.ExpectError("broken");
        var updates = 0;
        Host.Load(() =>
        {
            new SceneObject("a").Add(
                new Witness([]) { WhenUpdated = () => throw new InvalidOperationException("broken") }
            );
            new SceneObject("b").Add(new Witness([]) { WhenUpdated = () => updates++ });
        });

        // No Step is called, so the one update comes from the frame that Load itself runs.
        Assert.Equal(1, updates);
        Assert.Single(Host.Logged.Errors);
    }

    [Fact]
    public void A_faulty_listener_does_not_silence_those_after_it()
    {
        Host.ExpectError("deaf");
        // Invoking a combined delegate directly would stop at the first exception. Guard has to
        // call each listener separately.
        Action heard = () => throw new InvalidOperationException("deaf");
        heard += () => Diary.Add("heard");
        Log.Guard(heard);
        AssertDiary("heard");
    }

    [Fact]
    public void A_loop_that_replaces_another_leaves_the_thread_as_it_was_before_both()
    {
        Host.Loop.Dispose();
        var before = SynchronizationContext.Current;
        // Left undisposed so that the next loop replaces it. Disposing that one must bring back
        // the context from before both, not the one this loop installed.
        _ = new GameLoop(Host.Loop.Host);
        new GameLoop(Host.Loop.Host).Dispose();
        Assert.Same(before, SynchronizationContext.Current);
    }

    [Fact]
    public void Reparenting_keeps_the_place_and_size_on_the_stage()
    {
        var cart = new SceneObject("cart")
        {
            Position = new(3, 1),
            Scale = new(2),
            Rotation = 90,
        };
        var apple = new SceneObject("apple") { Position = new(3, 3) };

        apple.Reparent(cart);

        // The apple is (0, 2) from the cart. Undoing the turn of 90 degrees gives (2, 0), and
        // dividing by the scale of 2 gives (1, 0).
        Assert.True(Vector2.Distance(new(1, 0), apple.LocalPosition) < 1e-4);
        Assert.Equal(Vector2.One, apple.WorldScale);
        cart.Position = new(4, 1);
        Assert.True(Vector2.Distance(new(4, 3), apple.Position) < 1e-4);
    }

    [Fact]
    public void A_copy_points_at_its_own_parts_and_shares_what_lies_outside()
    {
        var (model, outsider) = (new SceneObject("fish"), new SceneObject("pond"));
        model.Add(new Links { Things = [new SceneObject("fin", model), outsider] });

        var copy = model.Clone();

        Assert.Equal("fish(Clone)", copy.Name);
        // The fin belongs to the cloned tree and is swapped for the copy's own; the pond lies
        // outside it and stays shared.
        Assert.Equal([copy.Child("fin")!, outsider], copy.Require<Links>().Things);
        Assert.Same(model.Child("fin"), model.Require<Links>().Things[0]);
    }

    [Fact]
    public void A_copy_that_would_drive_its_original_is_refused()
    {
        var model = new SceneObject("fish");
        var links = model.Add(new Links { Things = [] });
        // The lambda captures the original's links and model, so a copied delegate would go on
        // changing the original.
        links.Tapped = () => links.Things.Add(model);

        Assert.Throws<InvalidOperationException>(() => model.Clone());
    }

    private sealed class Links : Component
    {
        public required List<SceneObject> Things { get; init; }

        public Action? Tapped { get; set; }
    }
}
