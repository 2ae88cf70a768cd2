/*
 * Tests the Container: which services it makes and when, how a scene's container relies on that of
 * the project, and what it starts and ends. The services are the small classes of Rooms, which
 * write into a shared list when they are made, started and ended, so that most tests compare that
 * list. Each test binds what it needs on _project, the parent, or on _scene, its child.
 */
namespace Brevane.Engine.Composition.Tests;

public class ContainerTests
{
    private readonly List<string> _log = [];
    private readonly Container _project = new();
    private readonly Container _scene;

    public ContainerTests()
    {
        // Bound in the project, so that rooms made by either container write into the same list.
        _project.BindInstance(_log);
        _scene = new Container(_project);
    }

    [Fact]
    public void Eager_services_are_made_in_the_order_of_binding_and_end_in_reverse()
    {
        _scene.Bind<Cellar>(eager: true);
        _scene.Bind<IRoom, Hall>(eager: true);
        _scene.Bind<Kitchen>(eager: true);
        _scene.Bind<Oven>();
        Assert.Empty(_log);

        _scene.Start();
        _scene.Dispose();

        // Kitchen is made first because Cellar needs it. Starting follows the binding, Hall before
        // Kitchen, and passes over Cellar, which is not IInitializable. Ending reverses the order
        // of making. The lazy Oven is not made at all.
        Assert.Equal(["Kitchen", "Cellar", "Hall", "start Hall", "start Kitchen", "end Hall", "end Cellar", "end Kitchen"], _log);
    }

    [Fact]
    public void A_scene_starts_only_what_it_binds_itself()
    {
        _project.BindInterfaces<Kitchen>();
        _project.Start();
        _scene.BindInterfaces<Hall>();
        _scene.Start();

        // Kitchen is started once, by the project; the start of the scene does not reach up to it.
        Assert.Equal(["Kitchen", "start Kitchen", "Hall", "start Hall"], _log);
    }

    [Fact]
    public void Each_scene_has_services_of_its_own_and_shares_those_of_the_project()
    {
        _project.Bind<Kitchen>();
        var other = new Container(_project);
        _scene.Bind<Cellar>();
        other.Bind<Cellar>();

        Assert.Same(_scene.Resolve<Cellar>(), _scene.Resolve<Cellar>());
        Assert.NotSame(_scene.Resolve<Cellar>(), other.Resolve<Cellar>());
        // The cellars differ, but the kitchen is bound in the project and so is one for both
        // scenes.
        Assert.Same(_scene.Resolve<Cellar>().Above, other.Resolve<Cellar>().Above);
    }

    [Fact]
    public void A_service_of_the_project_never_sees_what_a_scene_binds()
    {
        _project.Bind<IRoom, Hall>();
        _project.Bind<Oven>();
        _scene.Bind<IRoom, Kitchen>();

        Assert.IsType<Kitchen>(_scene.Resolve<IRoom>());
        // The Oven is asked for through the scene, yet its needs are looked up where it is bound.
        // Otherwise a service that outlives the scene could hold one that ends with it.
        Assert.IsType<Hall>(_scene.Resolve<Oven>().Place);
    }

    [Fact]
    public void A_list_begins_with_the_services_of_the_project_and_has_a_class_bound_twice_once()
    {
        _project.Bind<IRoom, Hall>();
        _scene.BindInterfacesAndSelf<Kitchen>();
        _scene.BindAll<IRoom>(typeof(Room).Assembly);

        var rooms = _scene.ResolveAll<IRoom>();

        // Hall comes from the project first. BindAll then adds Cellar and a Hall of the scene's
        // own, but not Kitchen, which the scene has already.
        Assert.Equal(["Hall", "Kitchen", "Cellar", "Hall"], rooms.Select(room => room.GetType().Name));
        Assert.Same(rooms[1], _scene.Resolve<IWarm>());
    }

    [Fact]
    public void A_binding_can_follow_after_the_start()
    {
        _scene.Bind<IRoom, Hall>();
        _scene.Start();
        Assert.Single(_scene.ResolveAll<IRoom>());

        _scene.Bind<IRoom, Kitchen>(eager: true);

        // An eager service bound after the start is made at once. The entry is not "start
        // Kitchen", so Bind has not started it.
        Assert.Equal("Kitchen", _log[^1]);
        // The list asked for before does not stick: the new service is in the next one.
        Assert.Equal(2, _scene.ResolveAll<IRoom>().Length);
    }

    [Fact]
    public void What_was_given_or_is_made_anew_for_each_request_is_not_the_container_s_to_end()
    {
        var carriedOver = new Hall(_log);
        _scene.BindInterfacesOf(carriedOver);
        _scene.BindNewEach<IWarm, Kitchen>();
        _scene.Start();

        Assert.Same(carriedOver, _scene.Resolve<IRoom>());
        Assert.NotSame(_scene.Resolve<IWarm>(), _scene.Resolve<IWarm>());
        _scene.Dispose();

        // Three constructors ran, one here and one for each request. Nothing was started or ended,
        // although these classes can do both.
        Assert.Equal(["Hall", "Kitchen", "Kitchen"], _log);
    }

    [Fact]
    public void A_service_that_fails_to_end_is_reported_and_the_others_end()
    {
        var faults = new List<Exception>();
        var scene = new Container(_project, faults.Add);
        scene.Bind<Hall>(eager: true);
        // Made last, Ghost is the first to end, so its exception comes before Hall's turn.
        scene.Bind<Ghost>(eager: true);
        scene.Start();

        scene.Dispose();

        Assert.IsType<TimeoutException>(Assert.Single(faults));
        Assert.Equal("end Hall", _log[^1]);
    }

    [Fact]
    public void An_id_can_be_a_text_or_a_type()
    {
        _scene.Bind<IRoom, Hall>(id: "main");
        _scene.BindNewEach<IRoom, Kitchen>(id: typeof(Oven));

        Assert.IsType<Hall>(_scene.Resolve<IRoom>("main"));
        Assert.IsType<Kitchen>(_scene.Resolve<IRoom>(typeof(Oven)));
        Assert.Null(_scene.TryResolve<IRoom>("other"));
        // A binding with an id does not answer a request without one.
        Assert.False(_scene.HasBinding<IRoom>());
    }

    [Fact]
    public void Two_services_may_need_each_other_if_one_is_lazy()
    {
        _scene.Bind<Lamp>();
        _scene.Bind<Switch>();

        // The Lamp is finished before its Lazy is read, so the Switch can be given the lamp that
        // exists.
        Assert.Same(_scene.Resolve<Lamp>(), _scene.Resolve<Lamp>().Switch.Value.Lamp);
    }

    [Fact]
    public void A_request_that_cannot_be_met_says_why()
    {
        _scene.Bind<Oven>();
        _scene.Bind<Moat>();
        _scene.Bind<Drawbridge>();

        Assert.Equal("Nothing is bound as IRoom, which Oven needs. This came up while making Oven.", Refusal<Oven>());
        // Names only missing bindings. The circle of Moat and Drawbridge is not among them and
        // comes up when one is resolved.
        Assert.Equal(["Oven needs IRoom"], _scene.Unmet());
        _scene.Bind<IRoom, Hall>();
        _scene.Bind<IRoom, Kitchen>();
        // With two candidates a request for one is refused; the container does not pick.
        Assert.Equal("2 services are bound as IRoom; ask for a list. This came up while making Oven.", Refusal<Oven>());
        Assert.Equal("Moat needs itself; let one side take a Lazy<>. This came up while making Moat -> Drawbridge.", Refusal<Moat>());

        string Refusal<T>() => Assert.Throws<InvalidOperationException>(() => _scene.Resolve<T>()).Message;
    }
}
